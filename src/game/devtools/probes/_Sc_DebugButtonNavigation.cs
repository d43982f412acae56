namespace Korvan.Game;

/// <summary>Keeps a marker on the control that has the focus.</summary>
public sealed class _Sc_DebugButtonNavigation : Component
{
    public Entity debugPosition = null!;

    protected override void OnFrame()
    {
        if (UiEvents.Selected != null)
            debugPosition.Position = UiEvents.Selected.Position;
    }
}
