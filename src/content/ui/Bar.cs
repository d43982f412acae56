namespace Korvan.Content;

/// <summary>A gauge whose losses linger for a moment as a pale trail. Rules may write its fill image directly.</summary>
public sealed class Bar : Component
{
    private const float TrailSpeed = 0.7f;

    public required Image Fill { get; init; }
    public required Image Trail { get; init; }

    public float Value
    {
        get => Fill.Fill;
        set => Fill.Fill = value;
    }

    protected override void OnEnabled() => Trail.Fill = 0;

    protected override void OnLateFrame() => Trail.Fill = Math.Max(Value, Trail.Fill - TrailSpeed * Time.RealDelta);
}
