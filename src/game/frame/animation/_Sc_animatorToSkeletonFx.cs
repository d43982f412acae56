namespace Korvan.Game;

/// <summary>The bridge for effects, which shows the current pose before the next clip.</summary>
public sealed class _Sc_animatorToSkeletonFx : SkeletonBridge
{
    protected override void Prepare(Rig rig) => rig.Advance(0);
}
