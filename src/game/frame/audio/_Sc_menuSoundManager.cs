namespace Korvan.Game;

/// <summary>Plays the sounds of menus, on a source that outlives scenes.</summary>
public sealed class _Sc_menuSoundManager : SurvivingSingleton<_Sc_menuSoundManager>
{
    /// <summary>Menus that open or close in quick succession make one sound between them.</summary>
    private static readonly Wait QuietTime = Wait.Real(1);

    public _Sc_audioEvent? openMenuSound;
    public _Sc_audioEvent? closeMenuSound;
    public _Sc_audioEvent? hoverMenuSound;
    public _Sc_audioEvent? confirmMenuSound;
    public _Sc_audioEvent? backMenuSound;
    public _Sc_audioEvent? gameOverPopSound;

    public SoundSource? myAudioSource;

    private bool openSoundAlreadyPlayed;
    private bool closeSoundAlreadyPlayed;

    public void playOpenMenuSound()
    {
        if (openSoundAlreadyPlayed)
            return;
        openMenuSound.PlayOn(myAudioSource);
        openSoundAlreadyPlayed = true;
        RunAfter(QuietTime, () => openSoundAlreadyPlayed = false);
    }

    public void playCloseMenuSound()
    {
        if (closeSoundAlreadyPlayed)
            return;
        closeMenuSound.PlayOn(myAudioSource);
        closeSoundAlreadyPlayed = true;
        RunAfter(QuietTime, () => closeSoundAlreadyPlayed = false);
    }

    public void playHoverMenuSound() => hoverMenuSound.PlayOn(myAudioSource);

    public void playConfirmMenuSound() => confirmMenuSound.PlayOn(myAudioSource);

    public void playBackMenuSound() => backMenuSound.PlayOn(myAudioSource);

    public void playGameOverPopSound() => gameOverPopSound.PlayOn(myAudioSource);

    protected override void OnInstanceCreated() => myAudioSource = Get<SoundSource>();
}
