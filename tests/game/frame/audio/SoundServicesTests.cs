namespace Korvan.Tests;

/// <summary>Sound holders, music and ambience.</summary>
public sealed class SoundServicesTests : IDisposable
{
    private const int FadeFrames = 143;

    private readonly Host host = new();
    private readonly _Sc_biomeMusic music;

    public SoundServicesTests()
    {
        Scenes.Register("Sound", AudioServices.AddTo);
        Scenes.LoadNow("Sound");
        host.Frames();
        music = _Sc_biomeMusic.instance;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void AHolderIsBusyForItsLifetimeOfGameTimeAndThenReused()
    {
        Assert.Null(((_Sc_audioEvent?)null).PlayFlat());
        var first = Sounds.Gong.PlayAt(new Vector2(3, 4), lifetime: 1)!;
        Assert.Equal((true, new Vector2(3, 4)), (first.myAudioSource.IsPositional, first.Position));
        Time.Scale = 0;
        host.Seconds(2);
        Assert.NotSame(first, Sounds.Click.PlayFlat());

        Time.Scale = 1;
        host.Seconds(1.1f);
        Assert.False(first.myAudioSource.IsPlaying);
        var source = _Sc_UiSoundsPlayer.Play(Sounds.ClayHit, 1.5f)!;
        Assert.Same(first.myAudioSource, source);
        Assert.Equal((1.5f, false, true), (source.Pitch, source.IsPositional, source.IsPlaying));
    }

    [Fact]
    public void AHolderEndedEarlyFadesOutAndCarriesNoExpiryIntoItsNextUse()
    {
        var holder = Sounds.Gong.PlayFlat(lifetime: 1)!;
        holder.forceDesactivate();
        host.Seconds(0.3f);
        Assert.Equal(0.5f, holder.myAudioSource.Volume, 0.06f);
        host.Seconds(0.4f);

        Assert.Same(holder, Sounds.Gong.PlayFlat());
        host.Seconds(2);
        Assert.True(holder.myAudioSource.IsPlaying);
    }

    [Fact]
    public void ARunCutsTheMenuMusicEvenWhileItFadesInAndGameOverBringsItBack()
    {
        music.changeMusics(2);
        music.playMusic();
        host.Frames(FadeFrames);
        Assert.Equal([1, 1, 0, 0, 0, 0], Volumes());
        Assert.Equal(Music.Biomes[2].Combat.clips[0], music.myAudioSourceCombat.Clip);
        Assert.All(music.audioSourceArray, source => Assert.True(source.IsPlaying));

        music.changeMenuMusic(_Sc_biomeMusic.GameOverMenu);
        music.startMenuMusic();
        host.Frames(FadeFrames);
        Assert.Equal([0, 0, 0, 0, 0, 1], Volumes());
        Assert.Equal(Music.GameOver.clips[0], music.myAudioSourceMenu.Clip);
    }

    [Fact]
    public void TheCombatLayerLingersTenRealSecondsAfterTheLastFight()
    {
        Time.Scale = 0;
        for (int fight = 0; fight < 2; fight++)
        {
            music.playCombatLayer();
            host.Seconds(3);
            music.stopCombatMusic();
            host.Seconds(9.9f);
            Assert.Equal(1, music.myAudioSourceCombat.Volume);
        }
        host.Seconds(2.6f);
        Assert.Equal((0, false), (music.myAudioSourceCombat.Volume, music.inCombatMusic));
    }

    [Fact]
    public void AFightHasItsMusicAfterAMiniBossAndStraightOutOfAShop()
    {
        music.playCombatLayer();
        music.stopMusic(_Sc_biomeMusic.CombatLayer);
        music.stopCombatMusic();
        music.playShopLayer();
        host.Frames(FadeFrames);
        music.stopMusic(_Sc_biomeMusic.ShopLayer);
        music.playPercuLayer();
        host.Seconds(1);

        music.playCombatLayer();
        host.Frames(FadeFrames);
        Assert.Equal([0, 1, 1, 0, 0, 0], Volumes());
    }

    [Fact]
    public void ANewFadeReplacesTheOneRunningOnItsSource()
    {
        music.playCombatLayer();
        host.Frames(50);
        music.playBossLayer();
        music.stopMusic(_Sc_biomeMusic.CombatLayer);
        host.Frames(FadeFrames);

        Assert.Equal([0, 0, 0, 1, 0, 0], Volumes());
    }

    [Fact]
    public void ABossThemeTakesTheBaseLayersPlaceThroughSilence()
    {
        music.playMusic();
        host.Frames(FadeFrames);
        music.changeMusic(Music.Boss(0));

        host.Until(() => music.myAudioSourceBase.Clip == Music.Boss(0).clips[0]);
        Assert.InRange(music.myAudioSourceBase.Volume, 0, 0.01f);
        host.Frames(FadeFrames);
        Assert.Equal((1, 1), (music.myAudioSourceBase.Volume, music.myAudioSourceBase.Pitch));
    }

    [Fact]
    public void LeavingAnAmbientZoneDuringItsFadeInSilencesIt()
    {
        var zone = host.Spawn(new CircleCollider { Radius = 5, IsTrigger = true }).Entity;
        zone.AddAmbience(Sounds.MachineLoop);
        var player = host.Spawn(new CircleCollider { Radius = 1 }).Entity;
        (player.Tag, player.Layer) = (Tags.Player, Layers.Player);
        host.Frames(30);
        Assert.InRange(zone.Require<SoundSource>().Volume, 0.2f, 0.4f);

        player.Position = new Vector2(50, 0);
        host.Frames(60);
        Assert.Equal(0, zone.Require<SoundSource>().Volume);
    }

    [Fact]
    public void MenusOpenedWithinASecondMakeOneSound()
    {
        var menus = _Sc_menuSoundManager.instance;
        bool OpensAloud()
        {
            menus.myAudioSource!.Stop();
            menus.playOpenMenuSound();
            return menus.myAudioSource.IsPlaying;
        }
        Time.Scale = 0;

        Assert.True(OpensAloud());
        host.Seconds(0.9f);
        Assert.False(OpensAloud());
        host.Seconds(0.2f);
        Assert.True(OpensAloud());
    }

    [Theory]
    [InlineData(100, 0, -45)]
    [InlineData(50, -22.5f, -45)]
    [InlineData(0, -80, -80)]
    public void TheOptionsSetTheMixerAndMutedStaysMuted(float percent, float level, float cutLevel)
    {
        var options = host.Spawn(new _Sc_OptionsToSave());
        options.musicVolume = options.effectsVolume = percent;
        options.ApplyVolumes();
        options.CutEffectVolume();

        Assert.Equal((level, cutLevel), (Audio.Mixer[MixerGroups.Music], Audio.Mixer[Audio.Mixer.DefaultGroup]));
    }

    [Fact]
    public void AMixerFadeMovesEvenlyInGain()
    {
        music.Run(_Sc_fadeMixerGroup.StartFade(Audio.Mixer, MixerGroups.Music, 1, 0));
        host.Seconds(0.5f);
        Assert.Equal(-6, Audio.Mixer[MixerGroups.Music], 0.5f);
        host.Seconds(0.6f);
        Assert.Equal(-80, Audio.Mixer[MixerGroups.Music], 0.1f);
    }

    private float[] Volumes() => [.. music.audioSourceArray.Select(source => source.Volume)];
}
