namespace Korvan.Game;

/// <summary>Sets a group of orbs patrolling, or puts it back.</summary>
public sealed class BDT_CallPatrol : AiAction
{
    public _Sc_TimeBasedPatrolling _patrol = null!;
    public bool reset;

    protected override void Act()
    {
        if (reset)
            _patrol.resetRotation();
        else
            _patrol.manualStart();
    }
}
