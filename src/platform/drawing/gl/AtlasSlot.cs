namespace Korvan.Platform;

/// <summary>Where a picture's pixels are.</summary>
/// <param name="Area">The part of the picture's box that has any.</param>
/// <param name="Origin">The texture coordinates of the box's bottom left.</param>
/// <param name="Span">How they change from there to its top right.</param>
/// <param name="Page">The page of the atlas.</param>
internal sealed record AtlasSlot(Rect Area, Vector2 Origin, Vector2 Span, int Page)
{
    public static AtlasSlot Empty { get; } = new(default, default, default, 0);

    /// <summary>All of a texture that was drawn into.</summary>
    public static AtlasSlot WholeTexture { get; } = new(DrawList.Whole, Vector2.Zero, Vector2.One, 0);
}
