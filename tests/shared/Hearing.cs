namespace Korvan.Tests;

/// <summary>What can be heard now.</summary>
internal static class Hearing
{
    /// <summary>How many sources play a sound.</summary>
    public static int Heard(this _Sc_simpleAudioEvent sound) =>
        Scene.All<SoundSource>().Count(source => source.IsPlaying && sound.clips.Contains(source.Clip));
}
