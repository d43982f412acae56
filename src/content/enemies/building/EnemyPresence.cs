namespace Korvan.Content;

/// <summary>Makes an enemy solid and gives it a shadow only while it is there, shows what ails it, and leaves its pieces when it is killed.</summary>
public sealed class EnemyPresence : Component
{
    private const string Breaking = "break";

    private const float TintRate = 10;

    // Only a cast, under which every material keeps its own colour. Each ailment has a sign besides.
    private static readonly Color Chilled = new(0.86f, 0.98f, 1.16f, 1);
    private static readonly Color Sickly = new(0.93f, 1, 0.92f, 1);
    private static readonly Color Hexed = new(0.92f, 0.84f, 1.08f, 1);

    private Rig rig = null!;
    private _Sc_CharaHealthOpti health = null!;
    private _Sc_enemySpawnSteps spawn = null!;
    private _Sc_deathType death = null!;
    private bool wasDead;

    /// <summary>The solid circle. Enemies that wait for their wave must not stand in the way of the others.</summary>
    public required Entity Footing { get; init; }
    public required Entity Shadow { get; init; }

    /// <summary>The wisps that rise from it while it is cursed.</summary>
    public required Entity Hex { get; init; }

    /// <summary>The stars over its head for as long as it is stunned.</summary>
    public required Entity Daze { get; init; }
    public bool LeavesRemains { get; set; } = true;

    /// <summary>Puts a copy of a figure in its place, which flies apart for as long as the pooled effect lives and leaves its wreckage.</summary>
    public static void LeaveRemains(string effect, Rig figure)
    {
        if (Wreckage.Exists)
            Wreckage.Instance.Leave(figure);
        if (Effects.Place(effect, figure.Position) is not { } remains)
            return;
        var (pieces, life) = (remains.Require<Rig>(), remains.Require<_Sc_feedBackLifeTime>());
        (pieces.Data, pieces.Size, pieces.Offset) = (figure.Data, figure.Size, figure.Offset);
        pieces.Play(Breaking, speed: pieces.Duration(Breaking) / life.lifeTime);
        life.Activation();
        remains.LocalScale = new(MathF.Sign(figure.Entity.Scale.X), 1);
    }

    /// <summary>A boss is afflicted for most of a fight, and keeps its own colours.</summary>
    private Color Complexion =>
        health switch
        {
            { isBoss: true } => Color.White,
            { State.isSlowed: true } => Chilled,
            { isPoisoned: true } => Sickly,
            { isCursed: true } => Hexed,
            _ => Color.White,
        };

    protected override void OnCreated() =>
        (spawn, death, health) = (
            Require<_Sc_enemySpawnSteps>(),
            Entity.DeathHandler(),
            Require<_Sc_CharaHealthOpti>()
        );

    protected override void OnLateFrame()
    {
        var state = Require<_Sc_EnemyState>();
        rig = state.skeletonAnimationScript;
        if (!state.isChangingColor)
            rig.Tint = Color.Lerp(rig.Tint, Complexion, Maths.Clamp01(TintRate * Time.Delta));
        Footing.Active = spawn.isActive && Entity[EnemyLayout.FightArea].Active && !death.alreadyDead;
        Shadow.Active = rig.Renderer.Enabled;
        Hex.Active = Shadow.Active && health is { isCursed: true, isBoss: false };
        Daze.Active =
            Shadow.Active && health is { StunState: { isStun: true, inMechanicalStun: false }, isBoss: false };
        if (death.alreadyDead && !wasDead && LeavesRemains)
            FallApart();
        wasDead = death.alreadyDead;
    }

    protected override void OnDeactivated() =>
        Footing.Active = Shadow.Active = Hex.Active = Daze.Active = wasDead = false;

    // The enemy itself goes back to its pool too soon to be seen breaking.
    private void FallApart()
    {
        LeaveRemains(EnemyPools.Remains, rig);
        rig.Renderer.Enabled = false;
    }
}
