namespace Korvan.Game;

/// <summary>Names the save slot in use.</summary>
public sealed class _Sc_SaveFileActiveText : Component
{
    public void checkSaveFile() =>
        Require<_Sc_LoadTextlanguage>().setText("", "mainMenuSave", $" : {_Sc_DataToSave.instance.currentSlot + 1}");

    protected override void OnEnabled() => checkSaveFile();
}
