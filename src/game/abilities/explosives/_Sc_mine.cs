/*
 * Moves a mine forward until a wall or the end of its slide, then leaves it lying. OnStart
 * registers it with _Sc_TacticalObjectManager, and destroyMine removes it again, explodes and
 * switches it off. That call comes from callDelayDestroy or, after timeBeforeExplosion, from a
 * contact.
 */
namespace Korvan.Game;

/// <summary>A mine, thrown or dropped by a dash. It slides for a moment and then waits to be set off.</summary>
public sealed class _Sc_mine : Explosive
{
    /// <summary>
    /// At the default speed of 20, an unblocked slide covers about 10 units.
    /// </summary>
    private const float SlideSeconds = 0.5f;
    private const float PunchElasticity = 3;

    /// <summary>How long a mine dropped by a dash waits.</summary>
    public float lifetime = 5;
    public float speed = 20;
    public float raycastDist = 1;
    public Vector2 minePunchScale;
    public float punchDuration;
    public int punchVibra;

    public float timeBeforeExplosion = 0.15f;
    public float damage = 1;
    public bool canDot;
    public bool canStun;
    public float dotDamage;
    public float dotTime;
    public float stunTime;
    public bool canPushback;
    public float pushbackForce;
    public bool canMove = true;

    private Entity mineVisual => Entity[1];

    public void destroyMine()
    {
        // Pairs with the addMine call in OnStart, so the manager does not go on counting a mine
        // that has gone off.
        _Sc_TacticalObjectManager.instance.addMine(add: false, Entity);
        ActivateExplosion(Entity);
        Entity.Active = false;
    }

    public void ActivateExplosion(Entity spawn) =>
        Explode(
            spawn,
            Blast(damage, canPushback, pushbackForce),
            Inflicting(canStun, stunTime, canDot, dotDamage, dotTime)
        );

    /// <summary>
    /// OnStart sets no fuse, so without this call a mine lies until something touches it.
    /// </summary>
    public void callDelayDestroy() => RunAfter(lifetime, destroyMine);

    public void launchPunchScale() => Run(Punch());

    protected override void OnStart()
    {
        mineVisual.Angle = 0;
        RunAfter(SlideSeconds, () => canMove = false);
        _Sc_TacticalObjectManager.instance.addMine(add: true, Entity);
    }

    protected override void OnFrame()
    {
        if (!canMove)
            return;
        Entity.Position += Entity.Right * (speed * Time.Delta);
        // Once false, canMove is not raised again here, so the mine stays put even if the wall
        // goes away.
        canMove = !AbilityHits.WallAhead(Entity, raycastDist, out _);
    }

    private IEnumerator<Wait> Punch()
    {
        yield return Wait.Seconds(0.2f);
        Entity.PunchScale(minePunchScale, punchDuration, punchVibra, PunchElasticity);
        yield return Wait.Seconds(punchDuration);
        // Starts when the first punch has run its time: with a punchDuration of 0.3, at 0.5
        // seconds. The negative scale punches inwards.
        Entity.PunchScale(new(-0.75f), punchDuration, punchVibra, PunchElasticity);
    }
}
