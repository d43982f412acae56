namespace Korvan.Engine;

/// <summary>A picture that a camera draws into, and that can be shown like any other sprite.</summary>
public sealed class RenderTarget(int width, int height)
    : Sprite(
        "render target",
        new Rect(
            -width / 2f / Art.UnitsPerWorldUnit,
            -height / 2f / Art.UnitsPerWorldUnit,
            width / Art.UnitsPerWorldUnit,
            height / Art.UnitsPerWorldUnit
        )
    )
{
    public int Width { get; } = width;

    public int Height { get; } = height;
}
