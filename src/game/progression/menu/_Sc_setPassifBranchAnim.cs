namespace Korvan.Game;

/// <summary>Tells a branch when its button gains and loses the focus.</summary>
public sealed class _Sc_setPassifBranchAnim : Component, ISelectHandler, IDeselectHandler
{
    public _Sc_passifBranchAnim branchToAnimate = null!;

    public void OnSelect() => branchToAnimate.SetSelected(true);

    public void OnDeselect() => branchToAnimate.SetSelected(false);
}
