/*
 * Delays a stream by 96 frames so that a smoothed gain can fall before each peak emerges; buffer
 * and gains carry over between calls, so each stream needs its own instance.
 */
namespace Korvan.Engine;

/// <summary>Keeps a stereo mix under full scale by turning it down just ahead of each peak.</summary>
internal sealed class Limiter(int sampleRate)
{
    private const float Ceiling = 0.95f;
    private const int LookAhead = 96;
    /// <summary>
    /// Closes 9/96 of the remaining gap per frame, leaving under 0.01% of it after 96.
    /// </summary>
    private const float Attack = 9f / LookAhead;
    private const float ReleaseSeconds = 0.3f;

    private readonly Vector2[] delayed = new Vector2[LookAhead];
    private readonly float release = 1 / (ReleaseSeconds * sampleRate);
    private int cursor;
    private int held;
    private float wanted = 1;
    private float gain = 1;

    public void Process(Span<Vector2> frames)
    {
        foreach (ref var frame in frames)
        {
            float peak = MathF.Max(MathF.Abs(frame.X), MathF.Abs(frame.Y));
            // A peak of 1.9 wants a gain of 0.5, held until that frame leaves the delay.
            if (peak * wanted > Ceiling)
                (wanted, held) = (Ceiling / peak, LookAhead);
            else if (held > 0)
                held--;
            else
                wanted = MathF.Min(1, wanted * (1 + release));

            gain += (wanted - gain) * Attack;
            (frame, delayed[cursor]) = (Vector2.Clamp(delayed[cursor] * gain, -Vector2.One, Vector2.One), frame);
            cursor = (cursor + 1) % LookAhead;
        }
    }
}
