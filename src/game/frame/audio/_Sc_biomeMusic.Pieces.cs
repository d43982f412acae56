namespace Korvan.Game;

// Which piece plays on which source.
public sealed partial class _Sc_biomeMusic
{
    public _Sc_simpleAudioEvent? biomeMusic;
    public _Sc_simpleAudioEvent? biomeMusicPercu;
    public _Sc_simpleAudioEvent? combatLayerMusic;
    public _Sc_simpleAudioEvent? bossLayerMusic;
    public _Sc_simpleAudioEvent? shopLayerMusic;

    public _Sc_simpleAudioEvent? biomeMusic2;
    public _Sc_simpleAudioEvent? biomeMusicPercu2;
    public _Sc_simpleAudioEvent? combatLayerMusic2;
    public _Sc_simpleAudioEvent? bossLayerMusic2;
    public _Sc_simpleAudioEvent? shopLayerMusic2;

    public _Sc_simpleAudioEvent? biomeMusic3;
    public _Sc_simpleAudioEvent? biomeMusicPercu3;
    public _Sc_simpleAudioEvent? combatLayerMusic3;
    public _Sc_simpleAudioEvent? bossLayerMusic3;
    public _Sc_simpleAudioEvent? shopLayerMusic3;

    public _Sc_simpleAudioEvent? biomeMusic4;
    public _Sc_simpleAudioEvent? biomeMusicPercu4;
    public _Sc_simpleAudioEvent? combatLayerMusic4;
    public _Sc_simpleAudioEvent? bossLayerMusic4;
    public _Sc_simpleAudioEvent? shopLayerMusic4;

    public _Sc_simpleAudioEvent? mainMenuMusic;
    public _Sc_simpleAudioEvent? gameOverMenuMusic;

    private _Sc_simpleAudioEvent? nextMusic;

    /// <summary>Starts all of a biome's layers together, at the volumes that their sources have.</summary>
    public void changeMusics(int biome)
    {
        inCombat = inCombatMusic = inCombatMusicDelay = false;
        switch (biome)
        {
            case 0:
                StartLayers(biomeMusic, biomeMusicPercu, combatLayerMusic, bossLayerMusic, shopLayerMusic);
                break;
            case 1:
                StartLayers(biomeMusic2, biomeMusicPercu2, combatLayerMusic2, bossLayerMusic2, shopLayerMusic2);
                break;
            case 2:
                StartLayers(biomeMusic3, biomeMusicPercu3, combatLayerMusic3, bossLayerMusic3, shopLayerMusic3);
                break;
            case 3:
                StartLayers(biomeMusic4, biomeMusicPercu4, combatLayerMusic4, bossLayerMusic4, shopLayerMusic4);
                break;
        }
    }

    public void starBiomeMusics() => changeMusics(0);

    /// <param name="menu"><see cref="MainMenu"/> or <see cref="GameOverMenu"/>.</param>
    public void changeMenuMusic(int menu)
    {
        var music = menu switch
        {
            MainMenu => mainMenuMusic,
            GameOverMenu => gameOverMenuMusic,
            _ => null,
        };
        music?.PlayMusic(myAudioSourceMenu);
    }

    /// <summary>Leaves only the main menu's piece to be heard, without beginning it again if it is playing.</summary>
    public void ReturnToMainMenu()
    {
        if (myAudioSourceMenu.Volume == 0 || mainMenuMusic?.clips.Contains(myAudioSourceMenu.Clip) != true)
            changeMenuMusic(MainMenu);
        startMenuMusic();
    }

    /// <summary>Fades the base layer out, and another piece in in its place.</summary>
    public void changeMusic(_Sc_simpleAudioEvent? music)
    {
        nextMusic = music;
        fades.Start(myAudioSourceBase, ChangeBase());
    }

    public void resetBiomeMusic() => changeMusic(biomeMusic);

    private void StartLayers(params ReadOnlySpan<_Sc_simpleAudioEvent?> layers)
    {
        for (int i = 0; i < layers.Length; i++)
            layers[i]?.PlayMusic(audioSourceArray[i]);
    }

    private IEnumerator<Wait> ChangeBase()
    {
        while (StepTowards(myAudioSourceBase, 0))
            yield return Wait.Frame;
        if (nextMusic != null)
        {
            nextMusic.Play(myAudioSourceBase, playOneShot: false);
            // The other layers play on, and would clash with a piece that began at its first bar.
            myAudioSourceBase.FallInWith(myAudioSourcePercu);
        }
        while (StepTowards(myAudioSourceBase, 1))
            yield return Wait.Frame;
    }
}
