namespace Korvan.Game;

/// <summary>Shows the first child of a confirmation button's parent while the button has the focus or the pointer.</summary>
public sealed class _Sc_OnSelectConfirmation : Pointable
{
    public override void OnSelect() => Entity.Parent![0].Active = true;

    public override void OnDeselect() => Entity.Parent![0].Active = false;
}
