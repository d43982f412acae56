namespace Korvan.Engine;

/// <summary>One top-level group of a sheet, which can be drawn and moved by itself.</summary>
public sealed class ArtPart
{
    internal ArtPart(
        ArtSheet sheet,
        int index,
        string id,
        Vector2 pivot,
        Rect box,
        IReadOnlyDictionary<string, string> attributes
    )
    {
        Index = index;
        Id = id;
        Box = box;
        Attributes = attributes;
        Pivot = sheet.ToWorld(pivot);
        Sprite = new Sprite($"{sheet.Path}#{id}", ArtSheet.BoundsAround(box, pivot), sheet, this);
    }

    public string Id { get; }

    /// <summary>Its place in the sheet, back to front.</summary>
    public int Index { get; }

    /// <summary>The point it turns about, in world units from the sheet's anchor.</summary>
    public Vector2 Pivot { get; }

    /// <summary>The part it hangs from, which may come later in the sheet.</summary>
    public ArtPart? Parent { get; internal set; }

    /// <summary>The part alone, with its origin at the pivot: drawn at <see cref="Pivot"/> it is back in place.</summary>
    public Sprite Sprite { get; }

    /// <summary>The area of the SVG that the sprite covers (y down): <c>data-box</c>, or else the view box.</summary>
    public Rect Box { get; }

    /// <summary>The group's <c>data-</c> attributes, without that prefix.</summary>
    public IReadOnlyDictionary<string, string> Attributes { get; }

    /// <summary>Marked <c>data-hidden</c>: an alternative that the whole picture leaves out.</summary>
    public bool Hidden => Attributes.ContainsKey("hidden");
}
