/*
 * Grows its parts frame by frame after manualStart, then waits moveStartUp and lets the parent
 * shot move. An enemy's orb deals the pilot one hit per entry, while the player's orb registers
 * enemies for area damage on entry and removes them on exit. The fields damages and interval serve
 * only the latter.
 */
namespace Korvan.Game;

/// <summary>Rides on a shot: grows in place, lets the shot go, and wears down whatever is inside it.</summary>
public sealed class _Sc_DeathOrb : Component
{
    public float damages;
    public float interval;
    public List<Entity> orb = [];
    public float growthSpeed = 1;
    public Curve growthCurve = Curve.Linear((0, 0), (1, 1));
    public float growthTime = 1;
    public Vector2 originalSize;
    public float moveStartUp;

    /// <summary>An enemy's orb, which hurts the pilot alone.</summary>
    public bool isEnmProj;
    public _Sc_CharaHealthOpti? _sourceEnm;

    private bool canGrow;
    private float currentTime;

    private Entity orbParent => Entity[0];

    public void manualStart()
    {
        orbParent.Active = true;
        canGrow = true;
    }

    protected override void OnFrame()
    {
        if (!canGrow)
            return;
        if (currentTime >= growthTime)
        {
            canGrow = false;
            _Sc_screenShakeTween.instance.Shake(0.1f, 1);
            RunAfter(moveStartUp, Release);
            return;
        }
        // A growthTime of 1 with a growthSpeed of 2 is over in half a second.
        currentTime += growthSpeed * Time.Delta;
        // The curve is read at currentTime itself, not at a share of growthTime, so its keys must
        // cover 0 to growthTime.
        foreach (var part in orb)
            part.LocalScale = growthCurve.Evaluate(currentTime) * originalSize;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (isEnmProj && other.IsPlayer())
            other.Entity.GetInParents<_Sc_piloteHealth>()?.DealDamage(new() { enemyHealthScript = _sourceEnm });
        else if (!isEnmProj && AbilityHits.IsHurtBox(other))
            AbilityHits.EnterArea(other, Hit.Plain(damages), interval, reachesAirborne: true);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!isEnmProj && AbilityHits.IsHurtBox(other))
            AbilityHits.LeaveArea(other);
    }

    private void Release() => Entity.Parent!.Require<_Sc_pistolBullet>().canMove = true;
}
