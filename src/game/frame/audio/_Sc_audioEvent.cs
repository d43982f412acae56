namespace Korvan.Game;

/// <summary>A sound as the designer describes it, which can be played on any source.</summary>
public abstract class _Sc_audioEvent
{
    /// <param name="playOneShot">Whether it overlaps what the source already plays.</param>
    /// <param name="specialSpeed">Whether <paramref name="speed"/> replaces the event's own pitch.</param>
    public abstract void Play(SoundSource audioSource, bool playOneShot, bool specialSpeed = false, float speed = 1);

    /// <summary>Starts the event's clip and leaves the source's volume and pitch as they are.</summary>
    public abstract void PlayMusic(SoundSource audioSource);
}
