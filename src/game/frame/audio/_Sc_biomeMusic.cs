namespace Korvan.Game;

/// <summary>
/// The layered music. A biome's five layers always play together, and the game only moves their volumes; a sixth
/// source plays between runs. <see cref="Component.StopAll"/> ends every fade where it stands.
/// </summary>
public sealed partial class _Sc_biomeMusic : SurvivingSingleton<_Sc_biomeMusic>
{
    public const int SourceCount = 6;

    // The codes of stopMusic, which are not in the order of the sources.
    public const int BaseLayer = 0;
    public const int CombatLayer = 1;
    public const int BossLayer = 2;
    public const int ShopLayer = 3;
    public const int MenuLayer = 4;
    public const int PercussionLayer = 5;

    // The codes of changeMenuMusic.
    public const int MainMenu = 0;
    public const int GameOverMenu = 1;

    private const float FadePerFrame = 0.007f;
    private const float CombatLingerSeconds = 10;

    public bool inCombatMusic;
    public bool inCombatMusicDelay;
    public SoundSource[] audioSourceArray = [];

    private bool inCombat;

    private readonly SourceFades fades;
    private Sequence combatMusicCoroutine;

    public _Sc_biomeMusic() => fades = new SourceFades(this);

    public SoundSource myAudioSourceBase => audioSourceArray[0];
    public SoundSource myAudioSourcePercu => audioSourceArray[1];
    public SoundSource myAudioSourceCombat => audioSourceArray[2];
    public SoundSource myAudioSourceBoss => audioSourceArray[3];
    public SoundSource myAudioSourceShop => audioSourceArray[4];
    public SoundSource myAudioSourceMenu => audioSourceArray[5];

    public void playMusic()
    {
        BringIn(myAudioSourceBase);
        BringIn(myAudioSourcePercu);
    }

    public void playCombatLayer()
    {
        Stop(combatMusicCoroutine);
        inCombat = true;
        inCombatMusicDelay = false;
        if (inCombatMusic)
            return;
        BringIn(myAudioSourceCombat);
        inCombatMusic = true;
    }

    /// <summary>The combat layer lingers for a while, in case another fight follows.</summary>
    public void stopCombatMusic()
    {
        inCombat = false;
        if (!inCombatMusic)
            return;
        Stop(combatMusicCoroutine);
        inCombatMusicDelay = true;
        combatMusicCoroutine = RunAfter(Wait.Real(CombatLingerSeconds), EndCombatMusic);
    }

    public void playBossLayer() => BringIn(myAudioSourceBoss);

    public void playShopLayer()
    {
        BringIn(myAudioSourceShop);
        Fade(myAudioSourcePercu, 0);
    }

    public void playPercuLayer() => BringIn(myAudioSourcePercu);

    /// <summary>Fades out the source of a code such as <see cref="CombatLayer"/>. It plays on in silence.</summary>
    public void stopMusic(int code)
    {
        var source = code switch
        {
            BaseLayer => myAudioSourceBase,
            CombatLayer => myAudioSourceCombat,
            BossLayer => myAudioSourceBoss,
            ShopLayer => myAudioSourceShop,
            MenuLayer => myAudioSourceMenu,
            PercussionLayer => myAudioSourcePercu,
            _ => null,
        };
        if (source != null)
            Fade(source, 0);
        if (code == CombatLayer)
            inCombatMusic = inCombatMusicDelay = false;
    }

    public void startMenuMusic()
    {
        StopAll();
        foreach (var source in audioSourceArray)
            if (source != myAudioSourceMenu)
                cutMusic(source);
        playMenuMusic();
    }

    public void playMenuMusic() => Fade(myAudioSourceMenu, 1);

    public void cutMenuMusic() => cutMusic(myAudioSourceMenu);

    /// <summary>Silences a source at once, along with any fade that would bring it back.</summary>
    public void cutMusic(SoundSource source)
    {
        fades.Stop(source);
        source.Volume = 0;
    }

    protected override void OnInstanceCreated()
    {
        audioSourceArray = [.. Entity.GetAll<SoundSource>()];
        if (_Sc_OptionsToSave.Exists)
            _Sc_OptionsToSave.instance.ApplyVolumes();
    }

    protected override void OnStart()
    {
        changeMusics(0);
        changeMenuMusic(MainMenu);
        playMenuMusic();
    }

    /// <summary>Makes one frame's step, or returns false if the volume is already there.</summary>
    private static bool StepTowards(SoundSource source, float volume)
    {
        if (source.Volume == volume)
            return false;
        source.Volume += MathF.CopySign(FadePerFrame, volume - source.Volume);
        return true;
    }

    private static IEnumerator<Wait> FadeSteps(SoundSource source, float volume)
    {
        while (StepTowards(source, volume))
            yield return Wait.Frame;
    }

    private void Fade(SoundSource source, float volume) => fades.Start(source, FadeSteps(source, volume));

    private void BringIn(SoundSource layer)
    {
        cutMenuMusic();
        Fade(layer, 1);
    }

    private void EndCombatMusic()
    {
        if (!inCombat)
            stopMusic(CombatLayer);
    }
}
