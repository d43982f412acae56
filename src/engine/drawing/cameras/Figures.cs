namespace Korvan.Engine;

/// <summary>The figures of one picture, which scenery gives way to.</summary>
internal sealed class Figures
{
    private const float SheerAlpha = 0.4f;

    /// <summary>Boxes are looser than what is drawn in them, so the fade runs between these depths of overlap.</summary>
    private const float Grazing = 1.1f;
    private const float Covering = 2.2f;

    /// <summary>How far over a head a thing behind still seems to be worn.</summary>
    private const float HatHeight = 2.5f;

    private const int Crowd = 16;

    private readonly List<(int Place, Rect Box)> figures = [];

    public bool IsCrowd => figures.Count > Crowd;

    /// <param name="entries">Back to front.</param>
    public void Gather(List<DrawOrder> entries)
    {
        figures.Clear();
        for (int i = 0; i < entries.Count; i++)
            if (entries[i].Renderer.Figure is { } box)
                figures.Add((i, box));
    }

    /// <summary>How solid the scenery at a place in the order may be.</summary>
    public float AlphaOf(Renderer scenery, int place)
    {
        Rect bounds = scenery.Bounds;
        float deepest = 0;
        foreach (var (at, box) in figures)
        {
            if (at > place && scenery.GivesWay != GivingWay.Always)
                break;
            Vector2 top = at > place ? box.Max + HatHeight * Maths.Up : box.Max;
            Vector2 overlap = Vector2.Min(top, bounds.Max) - Vector2.Max(box.Min, bounds.Min);
            deepest = MathF.Max(deepest, MathF.Min(overlap.X, overlap.Y));
        }
        return 1 - (1 - SheerAlpha) * Maths.SmoothStep(Maths.InverseLerp(Grazing, Covering, deepest));
    }
}
