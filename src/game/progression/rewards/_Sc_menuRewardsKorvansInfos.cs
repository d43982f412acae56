namespace Korvan.Game;

/// <summary>Pays the run's experience to the hero that was played, shows it being counted, and finds the upgrades that it opens.</summary>
public sealed class _Sc_menuRewardsKorvansInfos : WidgetDriver
{
    private static readonly Wait BeforeCount = Wait.Real(1);
    private static readonly Wait AfterCount = Wait.Real(0.75f);

    public HeroGauge gauge = null!;

    /// <summary>By hero id.</summary>
    public HeroAnimList korvansPortrait = null!;
    public readonly List<Entity> rankContours = [];
    public Animator rankContourAnimator = null!;
    public Animator levelUpAnimator = null!;

    public readonly List<_Sc_puceData?> composUpToUnlock = [];

    private int currentLevel;
    private float currentXp;
    private float xpToGive;

    private int futureLevel;
    private float futureXp;
    private bool menuEnd;
    private Sequence count;

    private static HeroDataAsset Hero => HeroDataAsset.InPlay;
    private static _Sc_KorvansExperience Keeper => _Sc_KorvansExperience.instance;
    private static _Sc_rewardMenuSounds _sc_rewardMenuSounds => _Sc_rewardMenuSounds.instance;
    private static _Sc_DataToSave Save => _Sc_DataToSave.instance;

    private float maxXpToCheck => Keeper.GetrequiredXp(currentLevel);

    public void delaySetValues()
    {
        myAnimator.Play("Start");
        menuEnd = false;
        composUpToUnlock.Clear();
        korvansPortrait.ShowAnim(Hero.HeroId);
        HeroLevels.ShowRank(rankContours, Hero.SavedLevel);
        Reach(Hero.SavedLevel, Hero.SavedExperience);
        count = Run(startFillXp());
    }

    /// <summary>Skips the count and takes its result.</summary>
    public void cancelGauge()
    {
        if (menuEnd)
            return;
        count.Stop();
        goToNanites();
    }

    public void desactivatePortraits() => korvansPortrait.ShowAnim(-1);

    public void setRankContour()
    {
        int rank = HeroLevels.RankOf(currentLevel);
        if (rank < 0 || rankContours[rank].Active)
            return;
        HeroLevels.ShowRank(rankContours, currentLevel);
        this.Pulse(rankContourAnimator, "unlock", AfterCount);
        _sc_rewardMenuSounds.playRankUpSound();
    }

    /// <summary>Works out where the count leads, and allows to skip it.</summary>
    public void storeValueForCancel(float gain, float storedXp)
    {
        futureLevel = Hero.SavedLevel;
        futureXp = gain + storedXp;
        while (futureLevel < HeroLevels.Max && futureXp >= Keeper.GetrequiredXp(futureLevel))
            futureXp -= Keeper.GetrequiredXp(futureLevel++);
        _Sc_menuReward.instance.canSkip = true;
    }

    /// <summary>Queues a card for each upgrade and slot that the level has opened; each is announced once.</summary>
    public void checkUnlockComposUp()
    {
        var hero = Hero;
        bool[] announced = Save.AvailableUpgrades(hero.HeroId);
        for (int i = 0; i < hero.ComposUpTirTable.Count; i++)
        {
            Announce(hero.ComposUpTirTable[i].Levelrequied, ref announced[i], hero.ComposUpTirTable[i].ComposUpdata);
            Announce(
                HeroLevels.composUpSlot1Level,
                ref Save.korvanUnlockedDoubleCuTir1[hero.HeroId],
                hero.ComposUpSlot1
            );
            Announce(
                HeroLevels.composUpSlot2Level,
                ref Save.korvanUnlockedDoubleCuTir2[hero.HeroId],
                hero.ComposUpSlot2
            );
        }
        if (composUpToUnlock.Count > 0)
            Save.savePlayer();
    }

    private static float StepFor(float left) =>
        left switch
        {
            >= 20 => 20,
            >= 10 => 10,
            >= 5 => 5,
            _ => 1,
        };

    private static void MoveOn()
    {
        var screen = _Sc_menuReward.instance;
        if (screen.newComposUp)
            screen.goToComposUp();
        else
            screen.goToNanitesFromKorvans();
    }

    private IEnumerator<Wait> startFillXp()
    {
        yield return Wait.Real(0.25f);
        setValues(0, firstTurn: true);
        yield return BeforeCount;

        _sc_rewardMenuSounds.playGainXpSound();
        while (xpToGive > 0 && currentLevel < HeroLevels.Max)
        {
            float step = MathF.Min(StepFor(xpToGive), xpToGive);
            currentXp += step;
            xpToGive -= step;
            gauge.Show(currentLevel, currentXp);
            if (currentXp < maxXpToCheck)
            {
                yield return Wait.Frame;
                continue;
            }
            updateValues();
            yield return BeforeCount;
            _sc_rewardMenuSounds.playGainXpSound();
        }
        goToNanites();
    }

    /// <summary>Takes up what is to be counted into the present level.</summary>
    private void setValues(float xpLeft, bool firstTurn)
    {
        Keeper.calculateXpGained(Hero, xpLeft, firstTurn);
        xpToGive = Keeper.xpGain;
        if (!firstTurn)
            return;
        storeValueForCancel(xpToGive, currentXp);
        Pay();
    }

    /// <summary>Before the count, which only shows it: whoever closes the game meanwhile loses nothing.</summary>
    private void Pay()
    {
        for (int rank = HeroLevels.RankOf(Hero.SavedLevel) + 1; rank <= HeroLevels.RankOf(futureLevel); rank++)
            _Sc_AchievmentsManager.Report(Achievement.KorvanRank, rank);
        (Hero.SavedLevel, Hero.SavedExperience) = (futureLevel, futureXp);
        Save.savePlayer();
    }

    /// <summary>Raises the level shown; what the last step had above the requirement goes with it.</summary>
    private void updateValues()
    {
        Reach(currentLevel + 1, currentXp - maxXpToCheck);
        setValues(xpToGive, firstTurn: false);
        this.Pulse(levelUpAnimator, "levelUp", AfterCount);
        _sc_rewardMenuSounds.stopXpGainSound();
        _sc_rewardMenuSounds.playLevelUpSound();
    }

    private void Reach(int level, float experience)
    {
        (currentLevel, currentXp) = (level, experience);
        gauge.Show(level, experience);
        setRankContour();
    }

    private void goToNanites()
    {
        menuEnd = true;
        Reach(futureLevel, futureXp);
        _sc_rewardMenuSounds.stopXpGainSound();
        checkUnlockComposUp();
        RunAfter(AfterCount, MoveOn);
    }

    private void Announce(int fromLevel, ref bool announced, _Sc_puceData? card)
    {
        if (announced || Hero.SavedLevel < fromLevel)
            return;
        announced = _Sc_menuReward.instance.newComposUp = true;
        composUpToUnlock.Add(card);
    }
}
