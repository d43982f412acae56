namespace Korvan.Game;

/// <summary>The player's options. They are read and applied at start-up; whoever changes one saves them.</summary>
public sealed partial class _Sc_OptionsToSave : SurvivingSingleton<_Sc_OptionsToSave>
{
    /// <summary>The languages, as the options file numbers them.</summary>
    public enum Languages
    {
        Default = -1,
        english,
        french,
        spanish,
        german,
        ChineseTrad,
        ChineseSimpl,
        Niderlands,
        Japanese,
    }

    private const int English = (int)Languages.english + 1;
    private const int LastLanguage = (int)Languages.Japanese + 1;
    private const float FullVolume = 100;
    private const float QuietestLevel = -45;
    private const int LighterGraphics = 1;
    private const int NormalShake = 1;
    private const int SoftShake = 2;

    /// <summary>In stops, either way. Beyond it the picture washes out or drowns.</summary>
    private const float MostBrightness = 2;

    // In the order of Languages.
    private static readonly string[] SystemLanguageLines =
    [
        "SystemLanguageIs_ English",
        "SystemLanguageIs_ French",
        "SystemLanguageIs_ Spanish",
        "SystemLanguageIs_ German",
        "SystemLanguageIs_ ChineseTraditional",
        "SystemLanguageIs_ ChineseSimplified",
        "SystemLanguageIs_ Dutch",
        "SystemLanguageIs_ Japanese",
    ];

    /// <summary>A language to use whatever the file says.</summary>
    public Languages overrideLanguage = Languages.Default;

    /// <summary>The mixer level, in decibels, of a volume from 0 to 100. 0 is silence.</summary>
    public static float LevelOf(float volume) =>
        volume <= 0 ? Decibels.Silence : QuietestLevel * (1 - volume / FullVolume);

    public void saveOptions() => _Sc_SaveSystem.saveOptions(this);

    public void ApplyFrameRate() => App.FrameRate = unlockFPS ? 60 : 30;

    /// <summary>Sets both mixer groups from the volumes. A source that names no group is an effect.</summary>
    public void ApplyVolumes()
    {
        Audio.Mixer.DefaultGroup = MixerGroups.Effects;
        Audio.Mixer[MixerGroups.Music] = LevelOf(musicVolume);
        resetEffectVolume();
    }

    public void resetEffectVolume() => Audio.Mixer[MixerGroups.Effects] = LevelOf(effectsVolume);

    /// <summary>Hushes the sound effects until they are reset. Muted ones stay muted.</summary>
    public void CutEffectVolume() =>
        Audio.Mixer[MixerGroups.Effects] = MathF.Min(QuietestLevel, LevelOf(effectsVolume));

    /// <summary>Picks the graphics and the language that suit this machine, once in the life of the file.</summary>
    public void firstLaunchSettings()
    {
        if (!firstLaunch)
            return;
        AutoDetectGraphics();
        if (overrideLanguage == Languages.Default)
            UseSystemLanguage();
        if (_Sc_LocalisationMaster.Exists)
            _Sc_LocalisationMaster.instance.changeLanguage();
        firstLaunch = false;
        saveOptions();
    }

    public void AutoDetectGraphics()
    {
        bool isWeak = DetectHardware.DetectQualityLevel() == 0;
        graphicsQuality = isWeak ? LighterGraphics : 0;
        unlockFPS = !isWeak;
        screenShakeMode = isWeak ? 0 : NormalShake;
    }

    /// <summary>Takes up the player's options and slot if their file has only now turned up, with its folder or its disk.</summary>
    public void ReadIfLate()
    {
        if (!_Sc_SaveSystem.IsUnread(_Sc_SaveSystem.OptionsFile))
            return;
        OnInstanceCreated();
        _Sc_LocalisationMaster.instance.changeLanguage();
        _Sc_DataToSave.instance.currentSlot = lastSaveFileUsed;
        _Sc_DataToSave.instance.loadPlayer();
    }

    protected override void OnInstanceCreated()
    {
        loadOptions();
        ApplyVolumes();
    }

    private static Languages LanguageOf(string tag) =>
        tag.ToLowerInvariant().Split('-', '_') switch
        {
            ["en", ..] => Languages.english,
            ["fr", ..] => Languages.french,
            ["es", ..] => Languages.spanish,
            ["de", ..] => Languages.german,
            ["zh", "hant" or "tw" or "hk" or "mo", ..] => Languages.ChineseTrad,
            ["zh", ..] => Languages.ChineseSimpl,
            ["nl", ..] => Languages.Niderlands,
            ["ja", ..] => Languages.Japanese,
            _ => Languages.Default,
        };

    private void loadOptions()
    {
        _Sc_SaveSystem.loadOptions().CopyTo(this);
        ResetValuesOutOfRange();
        Use(overrideLanguage);
        ApplyFrameRate();
        firstLaunchSettings();
    }

    private void UseSystemLanguage()
    {
        var language = LanguageOf(App.SystemLanguage);
        if (language != Languages.Default)
            Log.Info(SystemLanguageLines[(int)language]);
        Use(language);
    }

    private void Use(Languages language)
    {
        if (language != Languages.Default)
            languageUsed = (int)language + 1;
    }

    private void ResetValuesOutOfRange()
    {
        if (languageUsed is < English or > LastLanguage)
            languageUsed = English;
        if (lastSaveFileUsed is < 0 or >= _Sc_DataToSave.SlotCount)
            lastSaveFileUsed = 0;
        if (musicVolume is not (>= 0 and <= FullVolume))
            musicVolume = FullVolume;
        if (effectsVolume is not (>= 0 and <= FullVolume))
            effectsVolume = FullVolume;
        if (graphicsQuality is < 0 or > LighterGraphics)
            graphicsQuality = 0;
        if (screenShakeMode is < 0 or > SoftShake)
            screenShakeMode = NormalShake;
        if (brightness is not (>= -MostBrightness and <= MostBrightness))
            brightness = 0;
    }
}
