namespace Korvan.Game;

/// <summary>A sound that draws its clip, volume and pitch anew each time.</summary>
public sealed class _Sc_simpleAudioEvent : _Sc_audioEvent
{
    public SoundClip[] clips = [];
    public float minVolume;
    public float maxVolume = 1;
    public float minPitch;
    public float maxPitch = 1;

    public override void Play(SoundSource audioSource, bool playOneShot, bool specialSpeed = false, float speed = 1)
    {
        if (clips.Length == 0)
            return;
        audioSource.Clip = Rng.Visual.Pick(clips);
        audioSource.Volume = Rng.Visual.Range(minVolume, maxVolume);
        float pitch = Rng.Visual.Range(minPitch, maxPitch);
        audioSource.Pitch = specialSpeed ? speed : pitch;
        if (playOneShot)
            audioSource.PlayOneShot(audioSource.Clip);
        else
            audioSource.Play();
    }

    public override void PlayMusic(SoundSource audioSource)
    {
        if (clips.Length == 0)
            return;
        audioSource.Clip = Rng.Visual.Pick(clips);
        audioSource.Play();
    }
}
