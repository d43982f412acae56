namespace Korvan.Engine;

/// <summary>The part of drawing that goes on without a screen: visibility notices and camera motion.</summary>
internal sealed class DrawingService : Service
{
    public List<Camera> Cameras { get; } = [];

    /// <summary>The renderers whose visibility somebody listens to.</summary>
    public List<Renderer> Watched { get; } = [];

    /// <summary>The bad picture names that this world has already logged.</summary>
    public HashSet<string> ReportedArt { get; } = [];

    protected internal override void EndFrame()
    {
        foreach (var camera in Cameras)
            camera.TrackMotion();

        // By index, since a listener may bring in more renderers to watch.
        Watched.RemoveAll(static renderer => renderer.IsDestroyed);
        for (int i = 0; i < Watched.Count; i++)
            Watched[i].RefreshVisibility();
    }
}
