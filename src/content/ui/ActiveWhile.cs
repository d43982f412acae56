namespace Korvan.Content;

/// <summary>Keeps a widget on the screen for just as long as a condition holds. It goes on an object above the widget.</summary>
public sealed class ActiveWhile(Entity widget, Func<bool> condition) : Component
{
    protected override void OnLateFrame() => widget.Active = Sc_Cerveau.Exists && condition();
}
