namespace Korvan.Content;

/// <summary>Fades a group of widgets out when a condition stops holding, and back in when it holds again.</summary>
public sealed class ShownWhile(UiGroup group, Func<bool> condition) : Component
{
    private const float FadeSeconds = 0.25f;

    /// <summary>What is left of it meanwhile.</summary>
    public float LeastAlpha { get; init; }

    protected override void OnFrame() =>
        group.Alpha = Maths.MoveTowards(group.Alpha, condition() ? 1 : LeastAlpha, Time.RealDelta / FadeSeconds);
}
