namespace Korvan.Game;

/// <summary>Sequences that move a source's volume by one step every interval of game time.</summary>
public static class _Sc_fadeAudioSource
{
    private const float Step = 0.01f;

    public static IEnumerator<Wait> StartFadeIn(SoundSource audioSource, float interval, float targetVolume)
    {
        while (audioSource.Volume < MathF.Min(targetVolume, 1))
        {
            audioSource.Volume += Step;
            yield return Wait.Seconds(interval);
        }
    }

    /// <summary>Stops a source that is silent already; one that it fades to silence plays on.</summary>
    public static IEnumerator<Wait> StartFadeOut(SoundSource audioSource, float interval, float targetVolume)
    {
        if (audioSource.Volume == 0)
            audioSource.Stop();
        while (audioSource.Volume > MathF.Max(targetVolume, 0))
        {
            audioSource.Volume -= Step;
            yield return Wait.Seconds(interval);
        }
    }
}
