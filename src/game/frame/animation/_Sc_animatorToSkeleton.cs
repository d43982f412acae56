namespace Korvan.Game;

/// <summary>The general bridge, which can give a bare rig its data.</summary>
public sealed class _Sc_animatorToSkeleton : SkeletonBridge
{
    public bool clearState;
    public RigData? mySkeletonDataAsset;

    protected override void Prepare(Rig rig)
    {
        if (rig.Data == null)
        {
            rig.Data = mySkeletonDataAsset;
            rig.Reinitialize();
        }
        if (clearState)
            rig.Clear();
    }
}
