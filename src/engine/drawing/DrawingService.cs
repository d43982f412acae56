namespace Korvan.Engine;

/// <summary>The part of drawing that goes on without a screen: visibility notices and camera motion.</summary>
internal sealed class DrawingService : Service
{
    private readonly List<Renderer> watched = [];
    private readonly HashSet<Renderer> seen = new(ReferenceEqualityComparer.Instance);

    /// <summary>The bad picture names that this world has already logged.</summary>
    public HashSet<string> ReportedArt { get; } = [];

    protected internal override void EndFrame()
    {
        foreach (var camera in Scene.All<Camera>())
            camera.TrackMotion();

        // Listeners switch objects on and off, so they are called from a copy.
        watched.Clear();
        watched.AddRange(seen);
        foreach (var renderer in Scene.All<Renderer>())
        {
            if (renderer.IsWatched && !seen.Contains(renderer))
                watched.Add(renderer);
        }
        foreach (var renderer in watched)
        {
            if (renderer != null && renderer.RefreshVisibility())
                seen.Add(renderer);
            else
                seen.Remove(renderer!);
        }
    }
}
