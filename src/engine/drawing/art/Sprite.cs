namespace Korvan.Engine;

/// <summary>A picture to draw: a whole SVG or one of its parts. Get one from <see cref="Art"/>.</summary>
public class Sprite
{
    private static int count;

    internal Sprite(string name, Rect bounds, ArtSheet? sheet = null, ArtPart? part = null)
    {
        Id = Interlocked.Increment(ref count);
        Name = name;
        Bounds = bounds;
        Sheet = sheet;
        Part = part;
    }

    /// <summary>A small number that no other sprite has, for use as an index.</summary>
    public int Id { get; }

    /// <summary>The name it is asked for by, such as "props/urn" or "creatures/cantor#mask".</summary>
    public string Name { get; }

    /// <summary>The picture's box in world units, around its origin: the sheet's anchor or the part's pivot.</summary>
    public Rect Bounds { get; }

    public Vector2 Size => Bounds.Size;

    /// <summary>The size in the units that the SVG is written in.</summary>
    public Vector2 SourceSize => Size * Art.UnitsPerWorldUnit;

    /// <summary>The file it comes from; null for the built-in pictures and for render targets.</summary>
    public ArtSheet? Sheet { get; }

    /// <summary>The part it shows; null when it shows the whole sheet.</summary>
    public ArtPart? Part { get; }

    /// <summary>Its size when scaled to a width, in proportion.</summary>
    public Vector2 SizeAtWidth(float width) => Size * (width / Size.X);

    public override string ToString() => Name;
}
