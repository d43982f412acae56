namespace Korvan.Game;

/// <summary>The speedrun dashboard: it stamps each biome and boss, and keeps the best times in the save slot.</summary>
/// <remarks>It outlives the biome scenes together with its panel.</remarks>
public sealed class _Sc_TimeStamps : SurvivingSingleton<_Sc_TimeStamps>
{
    private const float FadeSpeed = 3;
    private const float FadeSeconds = 0.33f;
    private const float StampSeconds = 2;

    /// <summary>One row for each biome.</summary>
    public readonly List<Stamps> stampTable = [];
    public UiGroup _canvasGroup = null!;
    public Curve fadeAlphaCurveAppear = Curve.Linear((0, 0), (1, 1));
    public Curve fadeAlphaCurveDisappear = Curve.Linear((0, 1), (0.9f, 0));
    public Color stampedColor = Color.White;
    public Color notSetColor = new(0.5f, 0.5f, 0.5f);
    public Vector2 punchvector;
    public float punchDuration = 0.5f;
    public int vibrato = 10;
    public float elasticity = 1;
    public bool doSnap;

    /// <summary>The player has opened the panel.</summary>
    private bool isDisplayed;

    private Sequence fade;

    public void setStepTime(bool isBiome, float time, float delay)
    {
        // By the time the delay is over, the biome may have moved on, or the player may have left.
        int biome = _Sc_roundManager.currentBiome;
        bool isRecord = KeepStepTime(biome, isBiome, time);
        CallLater(delay, () => Stamp(biome, isBiome, time, isRecord));
    }

    public void setStamps(bool isBiome, float time)
    {
        int biome = _Sc_roundManager.currentBiome;
        Stamp(biome, isBiome, time, KeepStepTime(biome, isBiome, time));
    }

    /// <summary>Offers the run clock as the best total. Only a finished run may call it.</summary>
    public void sendTotalTime() => KeepBest(ref _Sc_DataToSave.instance.bestTime, _Sc_Chronometre.currentTime);

    public void resetUi()
    {
        CancelCalls();
        foreach (var row in stampTable)
        {
            Clear(row.Biome);
            Clear(row.Boss);
        }
    }

    public void OpenDashboardButtonDown()
    {
        isDisplayed = !isDisplayed;
        if (isDisplayed)
            Fade(FadeInCorou(thenFadeOut: false, FadeSeconds));
        else
            menuFindFadeOut();
    }

    /// <summary>Hides the panel for a menu, or brings it back if the player had it open.</summary>
    public void exteriorFade(bool active)
    {
        if (active && !isDisplayed)
            return;
        fade.Stop();
        _canvasGroup.Alpha = active ? 1 : 0;
    }

    public void menuFindFadeOut() => Fade(FadeOutCorou());

    /// <summary>Has no effect: a record is marked by its halo alone.</summary>
    public void spawnFx(bool isNewrecord, Entity destination, bool isbiome) { }

    protected override void OnInstanceCreated() => resetUi();

    private static bool KeepBest(ref float best, float time)
    {
        if (best != 0 && time >= best)
            return false;
        best = time;
        return true;
    }

    private static bool KeepStepTime(int biome, bool isBiome, float time)
    {
        var save = _Sc_DataToSave.instance;
        return KeepBest(ref (isBiome ? save.biomesTimeScore : save.bossesTimeScore)[biome], time);
    }

    private void Stamp(int biome, bool isBiome, float time, bool isRecord)
    {
        var line = isBiome ? stampTable[biome].Biome : stampTable[biome].Boss;
        line.Write(time, stampedColor);
        if (isRecord)
            line.Halo.Active = true;
        Punch(line.Name);
        Punch(line.Text);
        Fade(FadeInCorou(thenFadeOut: true, StampSeconds));
    }

    private void Punch(Label text) =>
        text.Entity.PunchPosition(punchvector, punchDuration, vibrato, elasticity, doSnap);

    private void Clear(TimeStamp line)
    {
        line.Write(0, notSetColor);
        line.Halo.Active = false;
    }

    private void Fade(IEnumerator<Wait> steps)
    {
        fade.Stop();
        fade = Run(steps);
    }

    private IEnumerator<Wait> FadeInCorou(bool thenFadeOut, float activeTime)
    {
        for (float timeCursor = 0; timeCursor < activeTime * FadeSpeed; timeCursor += FadeSpeed * Time.Delta)
        {
            _canvasGroup.Alpha = fadeAlphaCurveAppear.Evaluate(timeCursor);
            yield return Wait.Frame;
        }
        _canvasGroup.Alpha = fadeAlphaCurveAppear.Evaluate(1);
        if (thenFadeOut && !isDisplayed)
            menuFindFadeOut();
    }

    private IEnumerator<Wait> FadeOutCorou()
    {
        for (float timeCursor = 0; timeCursor < FadeSeconds * FadeSpeed; timeCursor += FadeSpeed * Time.Delta)
        {
            _canvasGroup.Alpha = fadeAlphaCurveDisappear.Evaluate(timeCursor);
            yield return Wait.Frame;
        }
        _canvasGroup.Alpha = fadeAlphaCurveDisappear.Evaluate(1);
    }

    /// <summary>The two lines of one biome.</summary>
    public sealed record Stamps(TimeStamp Biome, TimeStamp Boss)
    {
        public float biomeTime => Biome.Time;
        public float bossTime => Boss.Time;
    }
}
