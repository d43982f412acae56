namespace Korvan.Game;

/// <summary>A row that picks one of several localised values, and saves and applies it at once.</summary>
public abstract class _Sc_OptionsList : OptionCycler
{
    public _Sc_LoadTextlanguage m_LoadTextlanguage = null!;
    public Button m_ButtonLeft = null!;
    public Button m_ButtonRight = null!;
    public _Sc_ScaleUiObjectAnimation? m_ButtonLeftAnimation;
    public _Sc_ScaleUiObjectAnimation? m_ButtonRightAnimation;

    /// <summary>The text key of each value.</summary>
    public string[] m_Options = [];

    public void SwitchOption(bool right)
    {
        _Sc_UiSoundsPlayer.instance.playUIclick();
        Cycle(right, m_Options.Length);
        (right ? m_ButtonRightAnimation : m_ButtonLeftAnimation)?.LaunchAnim();
        m_LoadTextlanguage.setText(m_Options[currentOptionSelected]);
        SaveOption();
    }

    /// <summary>Reads the row's index from the options.</summary>
    protected abstract void Init();

    protected abstract void SaveOption();

    protected sealed override void Turn(bool next) => SwitchOption(next);

    protected override void OnStart()
    {
        base.OnStart();
        if (!_Sc_OptionsToSave.Exists)
            return;
        Init();
        currentOptionSelected = Math.Clamp(currentOptionSelected, 0, m_Options.Length - 1);
        m_LoadTextlanguage.setText(m_Options[currentOptionSelected]);
        m_ButtonLeft.Clicked += () => SwitchOption(right: false);
        m_ButtonRight.Clicked += () => SwitchOption(right: true);
    }
}
