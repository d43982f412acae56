namespace Korvan.Content;

/// <summary>Shows a panel for as long as this widget is pointed at.</summary>
public sealed class ShownWhilePointed : Pointable
{
    public required Entity Panel { get; init; }

    public override void OnSelect() => Panel.Active = true;

    public override void OnDeselect() => Panel.Active = false;

    protected override void OnDisabled() => OnDeselect();
}
