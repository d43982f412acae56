namespace Korvan.Game;

/// <summary>The sequence that fades a group of the mixer, evenly in gain and in game time.</summary>
public static class _Sc_fadeMixerGroup
{
    private const float LowestGain = 0.0001f;

    public static IEnumerator<Wait> StartFade(Mixer audioMixer, string exposedParam, float duration, float targetVolume)
    {
        float from = Decibels.ToGain(audioMixer[exposedParam]);
        float to = Math.Clamp(targetVolume, LowestGain, 1);
        float elapsed = 0;
        while (elapsed < duration)
        {
            elapsed += Time.Delta;
            audioMixer[exposedParam] = Decibels.FromGain(float.Lerp(from, to, MathF.Min(1, elapsed / duration)));
            yield return Wait.Frame;
        }
    }
}
