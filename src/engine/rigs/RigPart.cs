namespace Korvan.Engine;

/// <summary>A part of a sheet, with what the motion recipes need to know about it.</summary>
internal sealed class RigPart(string id, Sprite sprite, Vector2 pivot, int index)
{
    private const string VariantMark = "--";

    public string Id => id;
    public Sprite Sprite => sprite;
    public Vector2 Pivot => pivot;
    public int Index => index;
    public PartRole Role { get; } = RigWords.RoleOf(id.Split(VariantMark)[0]);

    /// <summary>The only skin under which it shows, for an id such as "horn--elite".</summary>
    public string? Variant { get; } = id.Split(VariantMark).ElementAtOrDefault(1);

    public bool Hidden { get; init; }
    public RigPart? Parent { get; set; }

    /// <summary>1 right of the body's axis, -1 left of it, 0 on it.</summary>
    public int Side { get; set; }

    /// <summary>1 or -1 in turn among the parts of its role, so that neighbours move against each other.</summary>
    public int Beat { get; set; }

    /// <summary>A lone arm that holds a gun, and so keeps its aim.</summary>
    public bool Aims { get; set; }

    public int Depth => Parent == null ? 0 : Parent.Depth + 1;

    /// <summary>A fixed number in 0..1 that sets it apart from the other parts.</summary>
    public float Quirk => (index + 1) * 0.618034f % 1;
}
