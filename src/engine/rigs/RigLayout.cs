using System.Runtime.CompilerServices;

namespace Korvan.Engine;

/// <summary>The anatomy of one sheet, worked out once and shared by every rig that shows it.</summary>
internal sealed class RigLayout
{
    private const float AxisWidth = 0.04f;
    private const float GiantHeight = 14;

    private static readonly ConditionalWeakTable<ArtSheet, RigLayout> Known = [];

    private RigLayout(ArtSheet sheet)
    {
        Bounds = sheet.Sprite.Bounds;
        Size = Math.Min(Bounds.Size.Y, GiantHeight);
        Parts =
            sheet.Parts.Count == 0
                ? [new RigPart("whole", sheet.Sprite, Vector2.Zero, 0)]
                :
                [
                    .. sheet.Parts.Select(part => new RigPart(part.Id, part.Sprite, part.Pivot, part.Index)
                    {
                        Hidden = part.Hidden,
                    }),
                ];
        foreach (var part in sheet.Parts)
            Parts[part.Index].Parent = part.Parent == null ? null : Parts[part.Parent.Index];
        ParentsFirst = [.. Parts.OrderBy(part => part.Depth)];

        foreach (var kin in Parts.GroupBy(part => part.Role))
        {
            var beat = 1;
            foreach (var part in kin.OrderBy(part => part.Pivot.X))
            {
                part.Side = Math.Abs(part.Pivot.X) < AxisWidth * Size ? 0 : Math.Sign(part.Pivot.X);
                part.Beat = beat = -beat;
                part.Aims =
                    kin.Count() == 1 && Parts.Any(other => other.Parent == part && other.Role == PartRole.Weapon);
            }
        }
        Motion =
            Has(PartRole.Leg) || Has(PartRole.Wheel) ? (Size < GiantHeight ? Motion.Walking : Motion.Heavy)
            : !Has(PartRole.Still)
            && !Has(PartRole.Lid)
            && (Has(PartRole.Head) || Has(PartRole.Wing) || (Has(PartRole.Body) && Has(PartRole.Eye)))
                ? Motion.Hovering
            : Motion.Grounded;
    }

    /// <summary>Back to front.</summary>
    public RigPart[] Parts { get; }

    public RigPart[] ParentsFirst { get; }

    public Rect Bounds { get; }

    /// <summary>The length that distances in a <see cref="Stance"/> are fractions of; giants move no further than the rest.</summary>
    public float Size { get; }

    public Motion Motion { get; }

    public static RigLayout Of(string path) => Known.GetValue(Art.Sheet(path), static sheet => new RigLayout(sheet));

    public RigPart? Find(string id)
    {
        foreach (var part in Parts)
        {
            if (part.Id == id)
                return part;
        }
        return null;
    }

    private bool Has(PartRole role) => Parts.Any(part => part.Role == role);
}
