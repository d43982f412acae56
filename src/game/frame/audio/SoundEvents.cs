namespace Korvan.Game;

/// <summary>Plays a sound if there is one. A missing event, source or sound player makes each of these do nothing.</summary>
public static class SoundEvents
{
    /// <summary>In the world, fading with distance.</summary>
    public static _Sc_audioHolder? PlayAt(
        this _Sc_audioEvent? sound,
        Vector2 position,
        float lifetime = _Sc_audioHolder.DefaultLifetime
    ) => _Sc_UiSoundsPlayer.Play(sound, position, lifetime, useDistance: true);

    /// <summary>Heard alike everywhere.</summary>
    public static _Sc_audioHolder? PlayFlat(
        this _Sc_audioEvent? sound,
        float lifetime = _Sc_audioHolder.DefaultLifetime
    ) => _Sc_UiSoundsPlayer.Play(sound, Vector2.Zero, lifetime, useDistance: false);

    /// <summary>As a one-shot on an object's own source.</summary>
    public static void PlayOn(this _Sc_audioEvent? sound, SoundSource? source)
    {
        if (source != null)
            sound?.Play(source, playOneShot: true);
    }
}
