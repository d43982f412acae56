/*
 * Plays runs through rooms, a death, a change of biome and the way back to the menu, and checks
 * the music, overlays, particles, pilot values, achievements and save slot along the way. Heard
 * does the listening: it names sources by their index in audioSourceArray and counts those playing
 * above half volume, so a source that is fading out still shows until it is down to half. That is
 * why the tests let FadeSeconds pass before they compare.
 */
namespace Korvan.Tests;

/// <summary>What the long-lived services do as a real run goes by.</summary>
public sealed class RunThroughTests : IDisposable
{
    private const float FadeSeconds = 3;

    private readonly Host host = new();

    private static _Sc_biomeMusic Player => _Sc_biomeMusic.instance;

    /// <summary>The music's sources that can be heard.</summary>
    private static string Heard =>
        string.Join(
            " ",
            ((string[])["base", "drums", "combat", "boss", "shop", "menu"]).Where(
                (_, index) => Player.audioSourceArray[index] is { Volume: > 0.5f, IsPlaying: true }
            )
        );

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheMusicFollowsTheRoomsAndTheMenuGetsItsOwnBack()
    {
        // The pilot must survive the boss room, as a death changes the music too.
        host.StartRun()._sc_piloteHealth.godMode = true;
        var rooms = Scene.All<_Sc_TriggerSalleEnemies>();
        string After(Action step)
        {
            step();
            host.Seconds(FadeSeconds);
            return Heard;
        }
        string In(Predicate<_Sc_TriggerSalleEnemies> kind) => After(() => host.MovePlayer(rooms.Find(kind)!.Position));

        Assert.Equal("base drums", After(() => { }));
        Assert.Equal("base shop", In(room => room.isShop));
        Assert.Single(Scene.All<_Sc_enviroSoundFadeIn>(), zone => zone.myAudioSource!.Volume > 0);
        // The answer of this first wait is dropped: the boss music gets a second FadeSeconds, 6
        // seconds in all, before it is compared. Leaving for the menu below is given the same
        // time.
        In(room => room.isBoss && !room.isMiniBoss);
        Assert.Equal("base drums boss", After(() => { }));

        After(PauseMenu.instance.QuitGame);
        Assert.Equal("menu", After(() => { }));
        Assert.Contains(Player.myAudioSourceMenu.Clip, Music.Menu.clips);
    }

    [Fact]
    public void NoMusicOfTheBiomeLeftBehindReturnsUnderTheStory()
    {
        host.StartRun(biome: 2);
        host.Seconds(FadeSeconds);
        _Sc_roundManager.FadeOutBiomeMusic();
        _Sc_roundManager.instance.StartSpeech(_Sc_IntroSpeech.BiomeTransition);
        host.Seconds(1);
        for (var line = 1; line < _Sc_IntroSpeech.instance.BiomeTransitionDial.conversationBlock.Count; line++)
        {
            // The first press finishes the line that is being written.
            for (var press = 0; press < 2; press++)
            {
                host.Input.Tap(Key.Enter);
                host.Seconds(0.2f);
            }
            Assert.Equal(line, _Sc_IntroSpeech.instance.currentLine);
        }
        host.Seconds(FadeSeconds);
        Assert.Equal("drums", Heard);
    }

    [Fact]
    public void ADeathIsFramedUntilTheNextRunWhichHasItsMusicBack()
    {
        var pilot = host.StartRun()._sc_piloteHealth;
        var overlay = _Sc_deathCanvasManager.instance.Entity;
        var border = _Sc_DamageBorderScreen.instance;

        // Closing a feedback that this run has not opened yet must not keep the death below from
        // showing its own.
        border.closeDeathFeedback();
        pilot.KillChara();
        host.Seconds(0.5f);
        Assert.Equal(4, overlay.Children.ToArray().Count(child => child.Active));
        host.Seconds(FadeSeconds + 1);
        Assert.Equal("menu", Heard);

        MenuFin.instance.PlayAgain();
        host.Seconds(FadeSeconds);
        host.UntilPlayable();
        host.Seconds(FadeSeconds);
        Assert.DoesNotContain(overlay.Children.ToArray(), child => child.Active);
        Assert.Equal(0, border.borderScreen.Alpha);
        Assert.Equal("base drums", Heard);
    }

    [Fact]
    public void ARoomsMotesRunOnlyWhileItIsInView()
    {
        var hub = host.StartRun();
        var shop = Scene.All<_Sc_TriggerSalleEnemies>().Find(room => room.isShop)!;
        // Motes out of view may be inactive, so the search includes those and takes the emitter
        // nearest to the shop as the shop's own.
        var motes = Scene
            .All<_Sc_CustomParticleCulling>(includeInactive: true)
            .MinBy(air => Vector2.Distance(air.Position, shop.Position))!
            .Require<Emitter>();
        var start = hub.Position;

        // The way back to the start matters: the motes must stop again, not merely start at first
        // sight.
        foreach (var place in (Vector2[])[start, shop.Position, start])
        {
            host.MovePlayer(place);
            host.Seconds(2);
            Assert.Equal(place != start, motes.IsRunning);
        }
    }

    [Fact]
    public void APilotAliveOnShieldsAloneReachesTheNextBiomeSo()
    {
        var before = host.StartRun()._sc_piloteHealth;
        (before.CurrentHealth, before.maxhealth, before.currentShield) = (0, 2, 3);

        _Sc_roundManager.currentBiome++;
        _Sc_roundManager.instance.GoToNextLevel();
        // The variable is not reassigned; a destroyed component compares equal to null, so this
        // waits until the old pilot is gone and UntilPlayable cannot hand back the same one.
        host.Until(() => before == null);
        var after = host.UntilPlayable()._sc_piloteHealth;

        Assert.Equal((0, 2, 3), (after.CurrentHealth, after.maxhealth, after.currentShield));
    }

    [Fact]
    public void SummonsPassivesAndRanksReachTheAchievements()
    {
        var hub = host.StartRun();
        var record = _Sc_RealAchievementsToSave.instance;
        host.BoardKorvan();
        hub._sc_playerPassiveStats.unlockPassive(Passive.AttackBranch, Passive.A001, isForced: false);
        // One award large enough to pass levels 5, 10, 15 and 20 at once, so the four flags must
        // be set although no level is stopped at and the gauge is cut short.
        _Sc_KorvansExperience.instance.AddXp(_Sc_KorvansExperience.Bonus, 1e6f);
        Pause.instance.EndPause(win: true);
        host.Seconds(2);
        MenuFin.instance.Next();
        host.Until(() => _Sc_menuReward.instance.canSkip);
        Scene.Find<_Sc_menuRewardsKorvansInfos>()!.cancelGauge();

        Assert.Equal((1, 1), (record.summonCountN, record.soldierCountN));
        Assert.True(record.korvanLvl5N && record.korvanLvl10N && record.korvanLvl15N && record.korvanLvl20N);
    }

    [Fact]
    public void ALaunchResumesTheSlotThatWasUsedLast()
    {
        host.StartServices();
        (_Sc_DataToSave.instance.currentSlot, _Sc_DataToSave.instance.winNumber) = (2, 7);
        _Sc_DataToSave.instance.Save();
        _Sc_OptionsToSave.instance.lastSaveFileUsed = 2;
        // The old instance has to be gone before the new one wakes, so that slot 2 and the 7 can
        // come only from what was saved.
        _Sc_DataToSave.instance.Entity.Destroy();
        host.Frames();

        var relaunched = host.Spawn(new _Sc_DataToSave { launchOnAwake = true });

        Assert.Equal((2, 7), (relaunched.currentSlot, relaunched.winNumber));
    }
}
