namespace Korvan.Engine;

/// <summary>Mixes what the sources play into stereo frames, for a device or a capture to pull from any thread.</summary>
public sealed class SoundOutput
{
    public const int Rate = 48000;

    private const int VoiceCap = 40;
    private const int CopiesOfOneSound = 5;

    /// <summary>Frames of a clip (25 ms) within which a second start is not heard as such, but only makes it louder.</summary>
    private const int FusionFrames = Waveform.Rate / 40;

    /// <summary>Room beyond the cap for silent loops, and for released voices to die away in.</summary>
    private const int SpareVoices = 56;

    private readonly Lock mixing = new();
    private readonly Voice[] voices = [.. Enumerable.Range(0, VoiceCap + SpareVoices).Select(_ => new Voice())];
    private readonly List<VoiceOrder> orders = [];
    private readonly Limiter limiter = new(Rate);

    /// <summary>Fills a buffer with the next frames: left in X, right in Y.</summary>
    public void Read(Span<Vector2> frames)
    {
        frames.Clear();
        lock (mixing)
        {
            foreach (var voice in voices)
                voice.AddTo(frames);
            limiter.Process(frames);
        }
    }

    internal void Order(in VoiceOrder order) => orders.Add(order);

    /// <summary>Carries out the frame's orders and takes over the sources' settings, all between two reads.</summary>
    internal void Commit(Mixer mixer, Vector2 listener)
    {
        Vector2 Gains(SoundSource source) =>
            source.IsRunning ? source.GainsAt(listener) * mixer.GainOf(source.Group) : Vector2.Zero;

        lock (mixing)
        {
            foreach (var order in orders)
                CarryOut(order, Gains(order.Source));
            foreach (var voice in voices)
            {
                if (voice.Source is { } source)
                    voice.Steer(Gains(source), (double)source.Pitch * Waveform.Rate / Rate);
            }
        }
        orders.Clear();
    }

    private void CarryOut(in VoiceOrder order, Vector2 gains)
    {
        switch (order.Kind)
        {
            case VoiceOrderKind.Play:
                MainVoiceOf(order.Source)?.Release();
                Start(order, gains);
                break;
            case VoiceOrderKind.OneShot when gains != Vector2.Zero && TakeOverFromTwin(order.Clip!, gains):
                Start(order, gains);
                break;
            case VoiceOrderKind.Stop:
                foreach (var voice in voices)
                    if (ReferenceEquals(voice.Source, order.Source))
                        voice.Release();
                break;
            case VoiceOrderKind.FallIn:
                if (MainVoiceOf(order.Source) is { } follower && MainVoiceOf(order.Leader) is { } leader)
                    follower.Position = leader.Position;
                break;
        }
    }

    private Voice? MainVoiceOf(SoundSource? source)
    {
        foreach (var voice in voices)
            if (ReferenceEquals(voice.Source, source) && !voice.IsOneShot)
                return voice;
        return null;
    }

    /// <summary>
    /// Of the copies of a sound that start together, only the loudest plays. False if that is an earlier one, or if the
    /// sound has to rest.
    /// </summary>
    private bool TakeOverFromTwin(SoundClip clip, Vector2 gains)
    {
        foreach (var voice in voices)
        {
            if (
                voice is not { Source: not null, IsOneShot: true }
                || voice.Clip!.Name != clip.Name
                || voice.Position >= Math.Max(FusionFrames, clip.Rest * Waveform.Rate)
            )
                continue;
            if (voice.Position >= FusionFrames || voice.Gain >= gains.Length())
                return false;
            voice.Release();
        }
        return true;
    }

    private void Start(in VoiceOrder order, Vector2 gains)
    {
        if (order.Clip is { Recording: null } silent)
            Log.Error($"The sound '{silent}' has no samples: it was not prepared at start-up.");
        if (order.Kind == VoiceOrderKind.OneShot)
            MakeRoom(order.Clip!.Name, CopiesOfOneSound);
        MakeRoom(sound: null, VoiceCap);

        // With none free, a voice that is dying away is cut short. Only loops can fill them all.
        var chosen =
            Array.Find(voices, static voice => voice.Clip == null)
            ?? Array.Find(voices, static voice => voice.Source is null);
        chosen?.Start(order, gains);
    }

    /// <summary>Releases the least important voice, of one sound or of all, if their number has reached a limit.</summary>
    private void MakeRoom(string? sound, int limit)
    {
        int count = 0;
        Voice? weakest = null;
        foreach (var voice in voices)
        {
            if (voice.Source is null || !voice.IsAudible || (sound != null && voice.Clip!.Name != sound))
                continue;
            count++;
            if (voice.Importance < (weakest?.Importance ?? float.MaxValue))
                weakest = voice;
        }
        if (count >= limit)
            weakest?.Release();
    }
}
