namespace Korvan.Game;

/// <summary>Lights a branch of the passive menu.</summary>
public sealed class _Sc_passifBranchAnim : WidgetDriver
{
    public void SetSelected(bool selected) => myAnimator.SetInt("state", selected ? 1 : 0);
}
