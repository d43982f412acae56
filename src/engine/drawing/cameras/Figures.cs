namespace Korvan.Engine;

/// <summary>The figures of one picture, and what makes way for them as its <see cref="Veil"/> says.</summary>
internal sealed class Figures
{
    /// <summary>Boxes are looser than what is drawn in them, so the fade runs between these depths of overlap.</summary>
    private const float Grazing = 1.1f;
    private const float Covering = 2.4f;

    /// <summary>A figure's box is as wide as its arms, and mostly empty at the sides.</summary>
    private static readonly Vector2 FigureCore = new(0.65f, 1);

    private const int Crowd = 16;

    /// <summary>The place is that of the first renderer of the figure's group.</summary>
    private readonly List<(int Place, Rect Box)> figures = [];
    private readonly List<float> alphas = [];

    public bool IsCrowd => figures.Count > Crowd;

    /// <summary>Each is drawn just before the renderer at its place in the order.</summary>
    public List<(int Place, Renderer Veiled)> StandIns { get; } = [];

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
    private static Rect FaceOf(Rect figure, Veil veil)
    {
        Rect core = Rect.Around(figure.Centre, figure.Size * FigureCore);
        return new(core.Min + veil.Spares * core.Size.Y * Maths.Up, core.Max);
    }

    private void GiveWay(List<DrawOrder> entries, int first, int end)
    {
        var (shared, cover, behind) = ((Veil?)null, 0f, first);
        for (int i = first; i < end; i++)
        {
            Renderer part = entries[i].Renderer;
            if (part.Veil is not { IsWorn: false } veil)
                continue;
            shared = veil;
            foreach (var (at, box) in figures)
                if (at < first && Cover(FaceOf(box, veil), part.Silhouette) is > 0 and var share)
                    (cover, behind) = (MathF.Max(cover, share), Math.Min(behind, at));
        }

        for (int i = first; i < end; i++)
        {
            Renderer part = entries[i].Renderer;
            if (part.Veil is { IsWorn: true } own)
            {
                alphas.Add(Maths.Lerp(1, own.Alpha, CoverOf(part, own, i)));
                continue;
            }
            alphas.Add(Maths.Lerp(1, shared?.Alpha ?? 1, cover));
            if (cover > 0 && shared!.GoesBehind)
                StandIns.Add((behind, part));
        }
    }

    private float CoverOf(Renderer part, Veil veil, int place)
    {
        Rect bounds = part.Silhouette;
        bounds = Rect.Around(bounds.Centre, bounds.Size * veil.Core);
        float cover = 0;
        foreach (var (at, box) in figures)
            cover = MathF.Max(
                cover,
                Cover(at > place ? new(box.Min, box.Max + veil.AboveHead * Maths.Up) : FaceOf(box, veil), bounds)
            );
        return cover;
    }
}
