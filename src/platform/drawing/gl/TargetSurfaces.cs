using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>The textures behind the scene's render targets, freed once nothing draws into them or shows them.</summary>
internal sealed class TargetSurfaces(GL gl) : IDisposable
{
    private const int IdleFramesKept = 600;

    private readonly Dictionary<RenderTarget, (Surface Surface, long LastUsed)> surfaces = [];
    private long frame;

    /// <summary>The target's surface, or null if no camera has drawn into it.</summary>
    public Surface? Find(RenderTarget target)
    {
        if (!surfaces.TryGetValue(target, out var entry))
            return null;
        surfaces[target] = (entry.Surface, frame);
        return entry.Surface;
    }

    public Viewport ViewportOf(RenderTarget target)
    {
        var surface = Find(target) ?? (surfaces[target] = (new Surface(gl), frame)).Item1;
        return surface.Sized(target.Width, target.Height);
    }

    public void NextFrame()
    {
        frame++;
        foreach (var (target, entry) in surfaces)
        {
            if (frame - entry.LastUsed > IdleFramesKept && surfaces.Remove(target))
                entry.Surface.Dispose();
        }
    }

    public void Dispose()
    {
        foreach (var entry in surfaces.Values)
            entry.Surface.Dispose();
    }
}
