/*
 * Decides whether a dash may start, stops it at obstacles and plants charges on enemies touched on
 * the way. The dash launch calls setStats, which picks a ray anchor for the direction and, if the
 * way is free, calls back GoDash to switch the hit box on and move the player. While canRun holds,
 * OnFrame repeats the ray check and ends the dash on a hit. OnTriggerEnter works beside this and
 * adds charges through Plant.
 */
namespace Korvan.Game;

/// <summary>The hit box of the tactical dash: it watches for obstacles ahead and plants charges on the enemies it touches.</summary>
public sealed class _Sc_TacticalDash : Component
{
    private const float Lean = 0.5f;

    public float TrapXOffset;
    public float TrapYOffset;
    public float trapDelay;
    public Entity raySpawnPointLeft = null!;
    public Entity raySpawnPointRight = null!;
    public Entity raySpawnPointUp = null!;
    public Entity raySpawnPointDown = null!;
    public Entity raySpawnPointUpLeft = null!;
    public Entity raySpawnPointUpRight = null!;
    public Entity raySpawnPointDownLeft = null!;
    public Entity raySpawnPointDownRight = null!;

    /// <summary>How far it looks ahead during the dash.</summary>
    public float distance = 100;

    /// <summary>How far it looks ahead before the start.</summary>
    public float distance2 = 100;
    public LayerMask ldLayer;

    private float trapDamages;
    private float trapNumber;
    private Vector2 directionDash;
    private bool canRun;
    private Entity? pickedAnchor;

    public void setStats(float damages, float number, Vector2 dashDir)
    {
        // Without a direction there is nowhere to look or dash, so the earlier state is left as it
        // was.
        if (dashDir == Vector2.Zero)
            return;
        directionDash = dashDir;
        pickedAnchor = AnchorTowards(dashDir);
        if (IsBlocked(distance2))
            return;
        (trapDamages, trapNumber, canRun) = (damages, number, true);
        // The trap values are stored before this call, because it activates the hit box and
        // contacts read them.
        _Sc_TacticalDashLaunch.instance.GoDash();
    }

    protected override void OnFrame()
    {
        if (!canRun || !IsBlocked(distance))
            return;
        // This stops the movement; EndDash below only switches off the hit box and the launch's
        // dash flag.
        Sc_Cerveau.instance.sc_dash.stopDash();
        canRun = false;
        _Sc_TacticalDashLaunch.instance.EndDash();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!AbilityHits.IsHurtBox(other) || AbilityHits.HealthOf(other) is not { } enemy)
            return;
        // The limit kept on the enemy holds across touches: with trapNumber 3 and an enemy at 4 of
        // 5, one charge is planted.
        for (int i = 0; i < trapNumber && enemy.trapsNumber < enemy.maxTrapNumber; i++)
            Plant(enemy);
    }

    /// <summary>
    /// Arms are tried from the top, straight directions before diagonals; (0.7, -0.7) passes six
    /// arms and ends at down right. A direction that fits none, such as (0.5, 0), keeps the earlier
    /// anchor.
    /// </summary>
    private Entity? AnchorTowards(Vector2 direction) =>
        (direction.X, direction.Y) switch
        {
            (> Lean, > -Lean and < Lean) => raySpawnPointRight,
            (< Lean and not 0, > -Lean and < Lean) => raySpawnPointLeft,
            (> -Lean and < Lean, > Lean) => raySpawnPointUp,
            (> -Lean and < Lean, < Lean) => raySpawnPointDown,
            (> Lean, > Lean) => raySpawnPointUpRight,
            (< Lean, > Lean) => raySpawnPointUpLeft,
            (> Lean, < Lean) => raySpawnPointDownRight,
            (< Lean, < Lean) => raySpawnPointDownLeft,
            _ => pickedAnchor,
        };

    private bool IsBlocked(float reach)
    {
        // With no anchor picked, the ray starts at the entity itself.
        var hit = Physics.Ray((pickedAnchor ?? Entity).Position, directionDash, reach, ldLayer);
        return hit.HasTag(Tags.Wall, Tags.Hole, Tags.Door, Tags.Chest);
    }

    private void Plant(_Sc_CharaHealthOpti enemy)
    {
        var offset = new Vector2(Rng.Rules.Range(-TrapXOffset, TrapXOffset + 1), Rng.Rules.Range(0, TrapYOffset + 1));
        var spot = enemy.Entity[EnemyLayout.Skeleton].Position + offset;
        if (
            Effects.Place(EffectTags.TrapExplosion, spot, Entity.Angle, enemy.Entity[0])?.Get<_Sc_EnnemyTraped>()
            is not { } mark
        )
            return;
        // Counted only once the charge exists, so a failed placement does not use up the enemy's
        // limit.
        enemy.trapsNumber++;
        mark.manualStart(trapDelay, new() { Damage = trapDamages, canHitEnm = true });
    }
}
