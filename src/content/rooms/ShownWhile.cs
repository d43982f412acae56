namespace Korvan.Content;

/// <summary>Fades a group of widgets out when a condition stops holding, and back in when it holds again.</summary>
public sealed class ShownWhile : Component
{
    private const float FadeSeconds = 0.25f;

    public required UiGroup Group { get; init; }

    public required Func<bool> Holds { get; init; }

    protected override void OnFrame() =>
        Group.Alpha = Math.Clamp(Group.Alpha + (Holds() ? Time.Delta : -Time.Delta) / FadeSeconds, 0, 1);
}
