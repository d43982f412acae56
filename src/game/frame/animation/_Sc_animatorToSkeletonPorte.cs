namespace Korvan.Game;

/// <summary>The bridge for doors, which returns to the plain skin first.</summary>
public sealed class _Sc_animatorToSkeletonPorte : SkeletonBridge
{
    protected override void Prepare(Rig rig)
    {
        rig.SetSkin(rig.HasSkin("Base") ? "Base" : RigSkin.Default);
        rig.ResetSlots();
        rig.Advance(0);
    }
}
