namespace Korvan.Engine;

/// <summary>Keeps the clock that sources play by, and hands each frame's changes to the output in one piece.</summary>
internal sealed class AudioService : Service
{
    public Mixer Mixer { get; } = new();

    public SoundOutput? Output { get; set; }

    /// <summary>Real seconds: sound goes on at any time scale.</summary>
    public double Now { get; private set; }

    protected internal override void EndFrame()
    {
        Now += Time.RealDelta;
        Output?.Commit(Mixer, Camera.Main?.Position ?? Vector2.Zero);
    }

    protected internal override void Close() => Output?.Commit(Mixer, Vector2.Zero);
}
