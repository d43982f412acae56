using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>Everything that one frame shows, gathered from the scene for the platform to draw. Keep one and reuse it.</summary>
public sealed class Picture
{
    private readonly List<CameraPass> passes = [];
    private readonly List<Camera> cameras = [];
    private readonly List<DistortionRing> rings = [];
    private readonly List<AmbientLight> ambients = [];
    private readonly List<PostEffects> posts = [];
    private readonly List<DrawOrder> overlays = [];
    private readonly Figures figures = new();
    private bool isComplete = true;

    /// <summary>The cameras with a target first, then the rest by depth, without those that an opaque one covers.</summary>
    public ReadOnlySpan<CameraPass> Passes => CollectionsMarshal.AsSpan(passes)[..cameras.Count];

    /// <summary>What is drawn over all cameras, in screen pixels.</summary>
    public DrawList Overlay { get; } = new();

    /// <summary>Fills the picture from the scene as it stands.</summary>
    public void Compose()
    {
        ComposeGround();
        Complete();
    }

    /// <summary>Fills in what is lit and the lights, which can then be drawn while <see cref="Complete"/> adds the rest.</summary>
    public void ComposeGround()
    {
        isComplete = false;
        Scene.All(rings);
        Scene.All(ambients);
        Scene.All(posts);
        GatherCameras();
        for (int i = 0; i < cameras.Count; i++)
        {
            if (i == passes.Count)
                passes.Add(new CameraPass());
            Begin(passes[i], cameras[i]);
        }
        GatherRenderers();
        foreach (var pass in Passes)
            DrawGround(pass);
    }

    /// <summary>Adds what is unlit and the overlay, unless they are there. The scene must not have changed meanwhile.</summary>
    public void Complete()
    {
        if (isComplete)
            return;
        isComplete = true;
        foreach (var pass in Passes)
            DrawAboveGround(pass);

        Overlay.Reset(new Rect(Vector2.Zero, Screen.Size));
        DrawOverlays();
    }

    /// <summary>A dungeon has thousands of renderers, so all cameras pick theirs in one walk.</summary>
    private void GatherRenderers()
    {
        overlays.Clear();
        foreach (var component in World.Current.Graph.ByType[typeof(Renderer)])
        {
            if (!component.IsRunning || component.IsDoomed)
                continue;
            var renderer = (Renderer)component;
            if (renderer.IsOverlay)
                overlays.Add(new DrawOrder(renderer));
            else
                foreach (var pass in Passes)
                    pass.TakeIfSeen(renderer);
        }
    }

    private void GatherCameras()
    {
        cameras.Clear();
        foreach (var camera in Camera.Running)
        {
            if (camera.Size <= 0)
                continue;
            int place = cameras.Count;
            while (place > 0 && RankOf(cameras[place - 1]) > RankOf(camera))
                place--;
            cameras.Insert(place, camera);
        }

        bool covered = false;
        for (int i = cameras.Count - 1; i >= 0 && cameras[i].Target == null; i--)
        {
            if (covered)
                cameras.RemoveAt(i);
            else
                covered = cameras[i].Background.A >= 1;
        }
    }

    private static float RankOf(Camera camera) => camera.Target != null ? float.NegativeInfinity : camera.Depth;

    private void Begin(CameraPass pass, Camera camera)
    {
        var view = camera.View;
        pass.Camera = camera;
        pass.Lit.Reset(view);
        pass.Lights.Reset(view);
        pass.Unlit.Reset(view);
        pass.Ambient = Newest(ambients, camera)?.Color ?? AmbientLight.Neutral;
        pass.Post = camera.IsMain ? Newest(posts, seenBy: null) : null;
        pass.AboveGround.Clear();
        pass.Alerts = default;
        pass.Rings.Clear();
        foreach (var ring in rings)
        {
            if (ring.IsRunning && ring.WorldRadius > 0 && camera.IsMain)
                pass.Rings.Add(ring);
        }
    }

    private static void DrawGround(CameraPass pass)
    {
        pass.Ground.Sort();
        foreach (var entry in pass.Ground)
        {
            Draw(entry.Renderer, entry.Layer == SortingLayer.Light ? pass.Lights : pass.Lit);
            entry.Renderer.DrawGlow(pass.Unlit);
        }
        pass.Ground.Clear();
    }

    private void DrawAboveGround(CameraPass pass)
    {
        var entries = pass.AboveGround;
        entries.Sort();
        figures.Gather(entries);
        int afterGround = entries.FindIndex(entry => entry.Layer >= SortingLayer.Shadows);
        for (int i = 0; i < entries.Count; )
        {
            if (i == afterGround)
                foreach (var entry in entries)
                    entry.Renderer.DrawShadow(pass.Unlit);
            i = DrawLayer(pass, i);
        }
        entries.Clear();
    }

    /// <returns>Where the next layer starts.</returns>
    private int DrawLayer(CameraPass pass, int start)
    {
        var (entries, list) = (pass.AboveGround, pass.Unlit);
        var (layer, bottom, i) = (entries[start].Layer, list.Count, start);
        for (; i < entries.Count && entries[i].Layer == layer; i++)
        {
            foreach (var (place, veiled) in figures.StandIns)
                if (place == i)
                    Draw(veiled, list);

            var (renderer, first) = (entries[i].Renderer, list.Count);
            DrawSheer(renderer, figures.AlphaAt(i), list);
            if (layer == SortingLayer.Alerts && renderer.SortingOrder >= 0)
                pass.NoteAlert(first);
            renderer.Finish(list, first, figures, i);
            // An effect that a figure wears is sorted with that figure, and not in its own layer.
            if (layer < SortingLayer.FX && renderer.SortingLayer == SortingLayer.FX)
                list.SinkBehindClearing(first);
        }

        // In the interface a halo would sink behind the panel that it lies on.
        if (layer != SortingLayer.UI)
            list.SinkHalos(bottom);
        if (layer is SortingLayer.FX or SortingLayer.Readouts)
            list.SinkBehindClearing(bottom);
        return i;
    }

    private void DrawOverlays()
    {
        overlays.Sort();
        foreach (var entry in overlays)
        {
            int first = Overlay.Count;
            Draw(entry.Renderer, Overlay);
            if (!entry.Renderer.LiesUnderAlerts)
                continue;
            foreach (var pass in Passes)
                if (pass.Camera.IsMain)
                    Overlay.RepeatOver(first, pass.Unlit, pass.Alerts);
        }
        overlays.Clear();
    }

    private static void DrawSheer(Renderer renderer, float alpha, DrawList list)
    {
        int first = list.Count;
        if (alpha > 0)
            Draw(renderer, list);
        if (alpha < 1)
            list.LimitAlpha(first, alpha);
    }

    private static void Draw(Renderer renderer, DrawList list)
    {
        int first = list.Count;
        try
        {
            renderer.Draw(list);
        }
        catch (Exception error)
        {
            Log.Error(error, renderer);
            list.DropClips();
        }
        if (renderer.Emission is { Power: > 0 } emission)
            list.Multiply(first, emission.Gain);
    }

    private static T? Newest<T>(List<T> components, Camera? seenBy)
        where T : Component
    {
        T? newest = null;
        foreach (var component in components)
        {
            if (component.IsRunning && (seenBy is null || seenBy.Shows(component.Entity)))
                newest = component;
        }
        return newest;
    }
}
