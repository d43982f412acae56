namespace Korvan.Engine;

/// <summary>The world's sound: its mixer and where it goes. It is heard from the main camera.</summary>
public static class Audio
{
    public static Mixer Mixer => Service.Mixer;

    /// <summary>Set before anything plays. With none, sources behave the same and clips need no samples.</summary>
    public static SoundOutput? Output
    {
        get => Service.Output;
        set => Service.Output = value;
    }

    private static AudioService Service => World.Service<AudioService>();
}
