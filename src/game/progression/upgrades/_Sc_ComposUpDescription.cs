namespace Korvan.Game;

/// <summary>Describes the upgrade that has the focus.</summary>
public sealed class _Sc_ComposUpDescription : Component
{
    public _Sc_LoadTextlanguage title = null!;
    public _Sc_LoadTextlanguage description = null!;

    /// <summary>Tells how upgrades work, until one has the focus.</summary>
    public void ShowHelp() => setText("selectHelp", "selectHelpText");

    public void setText(string nameKey, string descriptionKey)
    {
        title.setText(nameKey);
        description.setText(descriptionKey);
        Require<_Sc_ComposupDescriptionAnim>().setState(UpgradePanelDriver.Open);
    }
}
