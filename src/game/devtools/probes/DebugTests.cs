namespace Korvan.Game;

/// <summary>Logs each action as it is pressed, and can show the credits.</summary>
public sealed class DebugTests : Component
{
    public void ButtonClick() => _Sc_roundManager.instance.ShowCredits();

    protected override void OnStart() => Input.ActionUsed += LogPress;

    protected override void OnDestroyed() => Input.ActionUsed -= LogPress;

    private static void LogPress(ActionState action)
    {
        if (action.Pressed)
            Log.Info(action.Name);
    }
}
