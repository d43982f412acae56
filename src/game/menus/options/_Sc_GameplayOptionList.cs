namespace Korvan.Game;

/// <summary>The row for the screen shake or for the language.</summary>
public sealed class _Sc_GameplayOptionList : OptionCycler
{
    private static readonly string[] ShakeKeys = ["optionsSSNone", "optionsSSNormal", "optionsSSSoft"];

    /// <summary>The values in the order shown.</summary>
    public List<int> availableOptions = [];

    /// <summary>Each language's own name, by value.</summary>
    public List<string> languages = [];
    public bool isScreenShake;
    public bool isLanguage;

    /// <summary>Shows the value; for the screen shake it is localised.</summary>
    public Label valueLabel = null!;

    public void setCurrentOption(bool reset, bool next)
    {
        if (reset)
            currentOptionSelected = 0;
        else
            Cycle(next, availableOptions.Count);
        setAppropriateOption(availableOptions[currentOptionSelected]);
    }

    public void setAppropriateOption(int value)
    {
        if (isScreenShake)
            ShowShake(Options.screenShakeMode = value);
        if (isLanguage)
        {
            valueLabel.Text = languages[value];
            Options.languageUsed = value + 1;
            _Sc_LocalisationMaster.instance.changeLanguage();
        }
        Options.saveOptions();
        if (_Sc_PostProcessEffectsManager.Exists)
            _Sc_PostProcessEffectsManager.instance.seteffectsActive();
    }

    protected override void Turn(bool next) => setCurrentOption(reset: false, next);

    protected override void OnStart()
    {
        base.OnStart();
        if (!_Sc_OptionsToSave.Exists)
            return;
        if (isScreenShake)
            ShowShake(StartOn(Options.screenShakeMode));
        if (isLanguage)
            valueLabel.Text = languages[StartOn(Options.languageUsed - 1)];
    }

    /// <summary>Moves the index to a value, if the row offers it, and answers the value that it is on.</summary>
    private int StartOn(int value)
    {
        if (availableOptions.LastIndexOf(value) is >= 0 and var index)
            currentOptionSelected = index;
        return availableOptions[currentOptionSelected];
    }

    private void ShowShake(int mode)
    {
        if (ShakeKeys.ElementAtOrDefault(mode) is { } key)
            valueLabel.Require<_Sc_LoadTextlanguage>().setText(key);
        if (_Sc_screenShakeTween.Exists)
            _Sc_screenShakeTween.instance.shakePowerMode = mode;
    }
}
