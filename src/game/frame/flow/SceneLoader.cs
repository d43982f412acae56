namespace Korvan.Game;

/// <summary>Changes the scene behind a loading screen, and forgets a run that is abandoned.</summary>
public sealed class SceneLoader : SurvivingSingleton<SceneLoader>
{
    public const string MenuScene = "MainMenu";
    public const string BiomeScene = "Biome";

    private const float FadeSeconds = 1;
    private const float SlowStep = 0.1f;
    private const float NoticeableStep = 0.01f;

    /// <summary>True from the start of a load until the loading screen begins to fade out.</summary>
    public static bool IsLoading;

    private static float time;

    public _Sc_loadingData m_TooltipData = null!;
    public _Sc_LoadTextlanguage m_TextToDisplay = null!;
    public Image m_LoadingGauge = null!;
    public UiGroup m_CanvasGroup = null!;

    /// <summary>Add each scene to the open one instead of replacing it.</summary>
    public bool m_LoadAdditive;

    private int m_LastTip;
    private float startTime;

    /// <summary>Whether the scene being loaded or shown is the tutorial.</summary>
    public bool IsTuto { get; set; }

    /// <summary>Whether the load asked for the tutorial. Unlike the run's own flag, it holds until the next load.</summary>
    public static bool InTutorial => Exists && instance.IsTuto;

    /// <summary>Whether a biome that starts now is the tutorial: it was asked for, or the slot has yet to finish it.</summary>
    public static bool TutorialIsDue => InTutorial || !_Sc_DataToSave.instance.hasDoneTutorial;

    /// <summary>Logs how long a step of the biome's start took.</summary>
    public static void Print(string info)
    {
        var seconds = Time.RealNow - time;
        var colour = seconds switch
        {
            > SlowStep => "red",
            > NoticeableStep => "orange",
            _ => "green",
        };
        Log.Info($"<color=yellow>{info} </color><color={colour}>{seconds} s</color>");
        time = Time.RealNow;
    }

    public void LoadMenu()
    {
        Clear();
        IsTuto = false;
        Load(MenuScene, useFadeOut: true);
    }

    /// <summary>The loading screen stays up until the run manager calls <see cref="FadeOut"/>.</summary>
    public void LoadBiome(bool isTutorial)
    {
        if (PlayerInput.Exists)
            PlayerInput.instance.ClearUndo();
        IsTuto = isTutorial;
        if (_Sc_roundManager.currentBiome == 0)
            PlayerData.instance.Clear();
        Load(BiomeScene, useFadeOut: false);
    }

    public void Restart()
    {
        Clear();
        Load(BiomeScene, useFadeOut: false);
    }

    /// <summary>Shows the loading screen without loading anything.</summary>
    public void FadeIn() => ShowScreen();

    public void FadeOut()
    {
        if (Scenes.Current == BiomeScene)
            App.GetReadyToPlay();
        App.Settle();
        Fade(0).Then(() => m_CanvasGroup.BlocksPointer = false);
        Log.Info($"<color=yellow>Scene total load: <b>{Time.RealNow - startTime}</b> s</color>");
        IsLoading = false;
    }

    public void SetGauge(float value) => m_LoadingGauge.Fill = value;

    protected override void OnInstanceCreated() => Scenes.Loaded += OnSceneLoaded;

    protected override void OnInstanceDestroyed() => Scenes.Loaded -= OnSceneLoaded;

    private static void Clear()
    {
        _Sc_roundManager.currentBiome = 0;
        if (PlayerData.Exists)
            PlayerData.instance.Clear();
        if (!CheatGeneral.Exists)
            return;
        CheatGeneral.instance.SetBossRoom(point: null);
        CheatGeneral.instance.SetShopRoom(point: null);
        CheatGeneral.instance.SetRewardRoom(point: null);
    }

    private void Load(string sceneName, bool useFadeOut)
    {
        IsLoading = true;
        // The menu underneath is still there during the fade, and must not answer a second press.
        UiEvents.Select(entity: null);
        ShowScreen().Then(() => Run(LoadScene(sceneName, useFadeOut)));
    }

    private Tween ShowScreen()
    {
        SetGauge(0);
        m_CanvasGroup.BlocksPointer = true;
        m_LastTip = Rng.Visual.Range(0, m_TooltipData.tipsList.Count);
        SetRandomTip();
        return Fade(1);
    }

    private Tween Fade(float alpha)
    {
        Tweens.Kill(m_CanvasGroup);
        return Tweens
            .Float(m_CanvasGroup, m_CanvasGroup.Alpha, alpha, FadeSeconds, value => m_CanvasGroup.Alpha = value)
            .InRealTime();
    }

    private void SetRandomTip()
    {
        var tips = m_TooltipData.tipsList;
        if (tips.Count == 0)
            return;
        m_LastTip = (m_LastTip + 1) % tips.Count;
        m_TextToDisplay.setText(tips[m_LastTip].textTip);
    }

    private IEnumerator<Wait> LoadScene(string sceneName, bool useFadeOut)
    {
        startTime = Time.RealNow;
        App.BeginLoad();
        var load = Scenes.Load(sceneName, m_LoadAdditive);
        while (!load.IsDone)
        {
            SetGauge(load.Progress);
            yield return Wait.Frame;
        }
        if (useFadeOut)
            FadeOut();
    }

    private void OnSceneLoaded(string name)
    {
        // A menu or a hit stop of the old scene may have stopped time, and is no longer there to start it again.
        Time.Scale = 1;
        Log.Info(
            $"<color=yellow>Scene <color=cyan><b>{name}</b></color> loaded in {Time.RealNow - startTime} s</color>"
        );
        time = Time.RealNow;
    }
}
