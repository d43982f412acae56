namespace Korvan.Engine;

/// <summary>The world's sound: its mixer, where it is heard from and where it goes.</summary>
public static class Audio
{
    public static Mixer Mixer => Service.Mixer;

    /// <summary>The entity at which positional sounds are heard. With none, that is the main camera.</summary>
    public static Entity? Listener
    {
        get => Service.Listener;
        set => Service.Listener = value;
    }

    /// <summary>Set before anything plays. With none, sources behave the same and clips need no samples.</summary>
    public static SoundOutput? Output
    {
        get => Service.Output;
        set => Service.Output = value;
    }

    private static AudioService Service => World.Service<AudioService>();
}
