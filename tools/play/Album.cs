/*
 * Captures the screen into numbered PNG files, either when the interval has passed or on demand.
 * Both ways set the same timestamp, so a picture on demand also puts off the next regular one.
 */
using Korvan.Platform;

namespace Korvan.Tools;

/// <summary>A folder of pictures of playthroughs, named by seed and second.</summary>
public sealed class Album(DirectoryInfo folder, float interval) : IDisposable
{
    private readonly OffscreenRenderer screen = new();
    private float lastTaken;

    public void TakeIfDue(int seed)
    {
        if (MathF.Abs(Time.RealNow - lastTaken) >= interval)
            Take(seed);
    }

    public void Take(int seed)
    {
        lastTaken = Time.RealNow;
        using var picture = screen.Capture();
        Png.Save(picture, new(Path.Combine(folder.FullName, $"{seed}-{Time.RealNow:0000.0}.png")));
    }

    public void Dispose() => screen.Dispose();
}
