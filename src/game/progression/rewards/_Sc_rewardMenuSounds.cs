namespace Korvan.Game;

/// <summary>The sounds of the reward screen.</summary>
public sealed class _Sc_rewardMenuSounds : Singleton<_Sc_rewardMenuSounds>
{
    public _Sc_audioEvent? menuStartSound;
    public _Sc_audioEvent? unlockSound;
    public _Sc_audioEvent? levelUpSound;
    public _Sc_audioEvent? rankUpSound;

    /// <summary>Carries the loop that runs while experience is counted.</summary>
    public SoundSource? myAudioSource;

    public void playStartSound() => menuStartSound.PlayFlat();

    public void playUnlockSound() => unlockSound.PlayFlat();

    public void playLevelUpSound() => levelUpSound.PlayFlat();

    public void playRankUpSound() => rankUpSound.PlayFlat();

    public void playGainXpSound() => myAudioSource?.Play();

    public void stopXpGainSound() => myAudioSource?.Stop();
}
