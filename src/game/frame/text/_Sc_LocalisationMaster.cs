namespace Korvan.Game;

/// <summary>Tells every localised text when the language changes.</summary>
public sealed partial class _Sc_LocalisationMaster : SurvivingSingleton<_Sc_LocalisationMaster>
{
    [Unbuilt]
    public void changeLanguage() { }
}
