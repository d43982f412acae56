namespace Korvan.Game;

/// <summary>The bridge for enemies, which sets the rig up afresh the first time its state is entered.</summary>
public sealed class enemyAnimatorToSkeleton : SkeletonBridge
{
    public bool clearState;
    public bool setSlotsToSetupPose;

    private bool Initialized;

    protected override void Prepare(Rig rig)
    {
        if (!Initialized)
            rig.Reinitialize();
        Initialized = true;
        if (clearState)
            rig.Clear();
        if (setSlotsToSetupPose)
            rig.ResetSlots();
    }
}
