namespace Korvan.Content;

/// <summary>Runs an action when cancel is pressed while this control has the focus.</summary>
public sealed class CancelAction(Action action) : Component, ICancelHandler
{
    public void OnCancel() => action();
}
