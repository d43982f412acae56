namespace Korvan.Content;

/// <summary>Scales a row down once it has outgrown a width.</summary>
public sealed class ShrinkToWidth(float width) : UiComponent
{
    /// <summary>A lesser width, which the row keeps to for as long as that leaves it <see cref="SmallestSnugScale"/>.</summary>
    public float Snug { get; init; }

    public float SmallestSnugScale { get; init; } = 1;

    protected override void OnLateFrame() =>
        Entity.LocalScale = new(Math.Clamp(SmallestSnugScale, ScaleFor(Snug), ScaleFor(width)));

    private float ScaleFor(float room) => UiRect.Width > room ? room / UiRect.Width : 1;
}
