namespace Korvan.Engine;

/// <summary>The figures of one picture, and the scenery that gives way to them.</summary>
/// <remarks>
/// Scenery hides a figure's legs. Over the rest of it, it fades at its own place in the order, and a stand-in is drawn
/// behind the figure. The renderers of a <see cref="SortingGroup"/> give way together.
/// </remarks>
internal sealed class Figures
{
    /// <summary>What is left of a prop over a figure. Any less, and whoever is behind it seems to stand on it.</summary>
    private const float VeilAlpha = 0.38f;

    /// <summary>What is left of a flame over a figure, or that would seem to burn on a head.</summary>
    private const float FlameAlpha = 0.44f;

    /// <summary>Any less of a wall, and whoever is behind it seems to stand in it.</summary>
    private const float WallAlpha = 0.9f;

    /// <summary>Boxes are looser than what is drawn in them, so the fade runs between these depths of overlap.</summary>
    private const float Grazing = 1.1f;
    private const float Covering = 2.4f;

    /// <summary>How far over a head a thing behind still seems to be worn.</summary>
    private const float HatHeight = 2.5f;

    /// <summary>The share of a flame's box that is not just its halo.</summary>
    private static readonly Vector2 FlameCore = new(0.45f, 0.7f);

    /// <summary>A figure's box is as wide as its arms, and mostly empty at the sides.</summary>
    private static readonly Vector2 FigureCore = new(0.65f, 1);

    /// <summary>The share of a figure's height that a prop may hide.</summary>
    private const float Legs = 0.25f;

    private const int Crowd = 16;

    /// <summary>The place is that of the first renderer of the figure's group.</summary>
    private readonly List<(int Place, Rect Box)> figures = [];
    private readonly List<float> alphas = [];

    public bool IsCrowd => figures.Count > Crowd;

    /// <summary>Each is drawn just before the renderer at its place in the order.</summary>
    public List<(int Place, Renderer Scenery, float Alpha)> StandIns { get; } = [];

    /// <param name="entries">Back to front.</param>
    public void Gather(List<DrawOrder> entries)
    {
        figures.Clear();
        StandIns.Clear();
        alphas.Clear();
        for (int i = 0, first = 0; i < entries.Count; i++)
        {
            if (!entries[i].IsGroupedWith(entries[first]))
                first = i;
            if (entries[i].Renderer.Figure is { } box)
                figures.Add((first, box));
        }
        for (int i = 1; i <= entries.Count; i++)
            if (i == entries.Count || !entries[i].IsGroupedWith(entries[i - 1]))
                GiveWay(entries, alphas.Count, i);
    }

    /// <summary>How solid the renderer at a place in the order may be.</summary>
    public float AlphaAt(int place) => alphas[place];

    /// <summary>Whether the figure at a place in the order overlaps one that is not of its own group.</summary>
    public bool Mingles(Rect figure, int place)
    {
        int own = -1;
        foreach (var (at, _) in figures)
            if (at <= place)
                own = at;
        foreach (var (at, box) in figures)
            if (at != own && Depth(box, figure) > Grazing)
                return true;
        return false;
    }

    private static float Depth(Rect a, Rect b)
    {
        Vector2 overlap = Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min);
        return MathF.Min(overlap.X, overlap.Y);
    }

    private static float Cover(Rect a, Rect b) => Maths.SmoothStep(Maths.InverseLerp(Grazing, Covering, Depth(a, b)));

    /// <summary>What a thing in front must not hide of a figure.</summary>
    private static Rect FaceOf(Rect figure, GivingWay way)
    {
        Rect core = Rect.Around(figure.Centre, figure.Size * FigureCore);
        float hidden = way is GivingWay.WhenInFront or GivingWay.Always ? Legs * core.Size.Y : 0;
        return new(core.Min + hidden * Maths.Up, core.Max);
    }

    private void GiveWay(List<DrawOrder> entries, int first, int end)
    {
        var (way, cover, behind) = (GivingWay.Never, 0f, first);
        for (int i = first; i < end; i++)
        {
            Renderer part = entries[i].Renderer;
            if (part.GivesWay is GivingWay.Never or GivingWay.Firm or GivingWay.Always)
                continue;
            way = part.GivesWay;
            foreach (var (at, box) in figures)
                if (at < first && Cover(FaceOf(box, way), part.Silhouette) is > 0 and var share)
                    (cover, behind) = (MathF.Max(cover, share), Math.Min(behind, at));
        }

        float standIn = way == GivingWay.Veiling ? WallAlpha : 1;
        float inFront = Maths.Lerp(1, way == GivingWay.WhenInFront ? VeilAlpha : 0, cover);
        for (int i = first; i < end; i++)
        {
            Renderer part = entries[i].Renderer;
            bool burns = part.GivesWay == GivingWay.Always;
            if (cover > 0 && !burns)
                StandIns.Add((way == GivingWay.Veiling ? i : behind, part, standIn));
            alphas.Add(burns ? AlphaOf(part, i) : inFront);
        }
    }

    private float AlphaOf(Renderer flame, int place)
    {
        Rect bounds = flame.Silhouette;
        bounds = Rect.Around(bounds.Centre, bounds.Size * FlameCore);
        float cover = 0;
        foreach (var (at, box) in figures)
            cover = MathF.Max(
                cover,
                Cover(at > place ? new(box.Min, box.Max + HatHeight * Maths.Up) : FaceOf(box, flame.GivesWay), bounds)
            );
        return Maths.Lerp(1, FlameAlpha, cover);
    }
}
