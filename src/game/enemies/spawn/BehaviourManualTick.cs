namespace Korvan.Game;

/// <summary>Ticks its parent's behaviour tree once a frame while the enemy is awake.</summary>
public sealed class BehaviourManualTick : Component
{
    public bool activeTicking;

    private BehaviourTree? enemyTree;

    private BehaviourTree EnemyTree => enemyTree ??= Entity.Parent!.Require<BehaviourTree>();

    public void startTicking() => activeTicking = true;

    public void resetBehavior() => EnemyTree.Restart();

    /// <summary>Stops ticking, and leaves the tree ready to begin at its root.</summary>
    public void Halt()
    {
        activeTicking = false;
        resetBehavior();
    }

    protected override void OnFrame()
    {
        if (activeTicking)
            EnemyTree.Tick();
    }
}
