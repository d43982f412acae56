namespace Korvan.Content;

/// <summary>Makes an enemy solid and gives it a shadow only while it is there, and leaves its pieces when it is killed.</summary>
public sealed class EnemyPresence : Component
{
    private Rig rig = null!;
    private _Sc_enemySpawnSteps spawn = null!;
    private _Sc_deathType death = null!;
    private bool wasDead;

    /// <summary>The solid circle. Enemies that wait for their wave must not stand in the way of the others.</summary>
    public required Entity Footing { get; init; }
    public required Entity Shadow { get; init; }
    public bool LeavesRemains { get; set; } = true;

    protected override void OnCreated() => (spawn, death) = (Require<_Sc_enemySpawnSteps>(), Entity.DeathHandler());

    protected override void OnLateFrame()
    {
        rig = Require<_Sc_EnemyState>().skeletonAnimationScript;
        Footing.Active = spawn.isActive && Entity[EnemyLayout.FightArea].Active && !death.alreadyDead;
        Shadow.Active = rig.Renderer.Enabled;
        if (death.alreadyDead && !wasDead && LeavesRemains)
            FallApart();
        wasDead = death.alreadyDead;
    }

    protected override void OnDeactivated() => Footing.Active = Shadow.Active = wasDead = false;

    // The enemy itself goes back to its pool too soon to be seen breaking.
    private void FallApart()
    {
        if (Effects.Place(EnemyPools.Remains, Position) is not { } remains)
            return;
        rig.Renderer.Enabled = false;
        var pieces = remains.Require<Rig>();
        (pieces.Data, pieces.Size, pieces.Offset) = (rig.Data, rig.Size, rig.Offset);
        pieces.Play("death");
        remains.Require<_Sc_feedBackLifeTime>().Activation();
        remains.LocalScale = new(MathF.Sign(rig.Entity.LocalScale.X), 1);
    }
}
