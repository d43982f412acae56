namespace Korvan.Game;

/// <summary>The bridge for weapons, whose rig may have been swapped since the last clip.</summary>
public sealed class _Sc_armeAnimatorToSkeleton : SkeletonBridge
{
    protected override void Prepare(Rig rig)
    {
        rig.Clear();
        rig.Reinitialize();
    }
}
