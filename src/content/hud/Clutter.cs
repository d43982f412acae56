namespace Korvan.Content;

/// <summary>What stands in the view, so that a label can lie where it hides none of it.</summary>
public sealed class Clutter : Service
{
    /// <summary>Coins and tufts of grass do not count.</summary>
    private const float SmallestSide = 2.6f;

    /// <summary>What gives way to figures matters less than they, and than whatever can be used or taken.</summary>
    private const float SceneryWeight = 0.2f;
    private const float FigureWeight = 3;

    private readonly List<Renderer> found = [];
    private readonly List<(Rect Box, float Weight)> things = [];
    private bool isSurveyed;

    /// <summary>How much of a box in the world lies over figures and things, as an area.</summary>
    public static float Under(Rect box)
    {
        var clutter = World.Service<Clutter>();
        clutter.Survey();
        float covered = 0;
        foreach (var (thing, weight) in clutter.things)
            covered += weight * thing.Shared(box);
        return covered;
    }

    protected override void EndFrame() => isSurveyed = false;

    private void Survey()
    {
        if (isSurveyed || Camera.Main is not { } camera)
            return;
        isSurveyed = true;
        things.Clear();
        var view = camera.View;
        foreach (var renderer in Scene.All(found))
        {
            if (!IsSolid(renderer) || !camera.Mask.Contains(renderer.Entity.Layer))
                continue;
            var box = renderer.Silhouette;
            if (MathF.Min(box.Width, box.Height) >= SmallestSide && box.Overlaps(view))
                things.Add((box, WeightOf(renderer)));
        }
        found.Clear();
    }

    private static bool IsSolid(Renderer renderer) =>
        renderer.IsRunning
        && renderer.SortingLayer == SortingLayer.Midground
        && (renderer is RigRenderer or SpriteRenderer { Blend: Blend.Normal });

    private static float WeightOf(Renderer renderer) =>
        renderer.Figure != null ? FigureWeight
        : renderer.GivesWay is GivingWay.WhenInFront or GivingWay.Firm or GivingWay.Veiling ? SceneryWeight
        : 1;
}
