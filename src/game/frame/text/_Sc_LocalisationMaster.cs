namespace Korvan.Game;

/// <summary>Tells every text on screen that the language has changed.</summary>
public sealed class _Sc_LocalisationMaster : SurvivingSingleton<_Sc_LocalisationMaster>
{
    public static event Action? OnLanguageChanged;

    /// <summary>How the options panels letter the highlighted entry.</summary>
    public TextStyle Selected = TextStyle.Default;
    public TextStyle Unselected = TextStyle.Default;

    public void changeLanguage()
    {
        OnLanguageChanged?.Invoke();
        if (_Sc_pilotPortrait.Exists)
            _Sc_pilotPortrait.instance.ResetText($" {_Sc_playerExperience.CurrentLevel}");
    }
}
