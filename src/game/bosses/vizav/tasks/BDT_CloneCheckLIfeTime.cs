namespace Korvan.Game;

/// <summary>Whether a clone's time is up, and it is neither busy nor charmed.</summary>
public sealed class BDT_CloneCheckLIfeTime : AiCondition
{
    public Shared<bool> isDoingSomething = false;

    protected override bool Holds() =>
        Owner.Require<_Sc_VizavCloneLifeTime>().isDone
        && !isDoingSomething.Value
        && EnemyState is { isCharmed: false, gotCharmed: false };
}
