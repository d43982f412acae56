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
        Parts = PartsOf(sheet);
        ParentsFirst = [.. Parts.OrderBy(part => part.Depth)];
        foreach (var kin in Parts.GroupBy(part => part.Role))
            Arrange([.. kin.OrderBy(part => part.Pivot.X)]);
        Motion = NaturalMotion();
    }

    /// <summary>Back to front.</summary>
    public RigPart[] Parts { get; }

    public RigPart[] ParentsFirst { get; }

    public Rect Bounds { get; }

    /// <summary>The length that distances in a <see cref="Stance"/> are fractions of; giants move no further than the rest.</summary>
    public float Size { get; }

    public Motion Motion { get; }

    public static RigLayout Of(string path) => Known.GetValue(Art.Sheet(path), static sheet => new RigLayout(sheet));

    private static RigPart[] PartsOf(ArtSheet sheet)
    {
        if (sheet.Parts.Count == 0)
            return [new RigPart("whole", sheet.Sprite, Vector2.Zero, 0)];
        RigPart[] parts =
        [
            .. sheet.Parts.Select(part => new RigPart(part.Id, part.Sprite, part.Pivot, part.Index)
            {
                Hidden = part.Hidden,
            }),
        ];
        foreach (var part in sheet.Parts)
            parts[part.Index].Parent = part.Parent == null ? null : parts[part.Parent.Index];
        return parts;
    }

    /// <summary>Parts of one role, from left to right, move on opposite beats. A lone one that holds a weapon aims it.</summary>
    private void Arrange(RigPart[] kin)
    {
        foreach (var (index, part) in kin.Index())
        {
            part.Side = Math.Abs(part.Pivot.X) < AxisWidth * Size ? 0 : Math.Sign(part.Pivot.X);
            part.Beat = index % 2 == 0 ? -1 : 1;
            part.Aims = kin.Length == 1 && Parts.Any(other => other.Parent == part && other.Role == PartRole.Weapon);
        }
    }

    private Motion NaturalMotion()
    {
        if (Has(PartRole.Leg) || Has(PartRole.Wheel))
            return Size < GiantHeight ? Motion.Walking : Motion.Heavy;
        bool stands = Has(PartRole.Still) || Has(PartRole.Lid);
        bool isAlive = Has(PartRole.Head) || Has(PartRole.Wing) || (Has(PartRole.Body) && Has(PartRole.Eye));
        return isAlive && !stands ? Motion.Hovering : Motion.Grounded;
    }

    private bool Has(PartRole role) => Parts.Any(part => part.Role == role);
}
