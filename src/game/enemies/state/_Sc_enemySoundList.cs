namespace Korvan.Game;

/// <summary>The sounds that an enemy's tasks have started, to be cut when it dies.</summary>
public sealed class _Sc_enemySoundList : Component
{
    private readonly List<(_Sc_audioHolder Holder, int Use)> soundList = [];

    public void Add(_Sc_audioHolder holder)
    {
        soundList.RemoveAll(static sound => !IsPlaying(sound));
        soundList.Add((holder, holder.Use));
    }

    public void desacSound()
    {
        foreach (var sound in soundList)
        {
            if (IsPlaying(sound))
                sound.Holder.forceDesactivate();
        }
        soundList.Clear();
    }

    // Holders are pooled, so one may be playing somebody else's sound by now.
    private static bool IsPlaying((_Sc_audioHolder Holder, int Use) sound) =>
        sound.Holder != null && sound.Holder.Entity.Active && sound.Holder.Use == sound.Use;
}
