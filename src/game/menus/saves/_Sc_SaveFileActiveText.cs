namespace Korvan.Game;

/// <summary>Names the save slot in use and warns for as long as it cannot be saved.</summary>
public sealed class _Sc_SaveFileActiveText : Component
{
    private static readonly Wait BeforeNextTry = Wait.Real(5);

    public Entity warning = null!;

    public void checkSaveFile() =>
        Require<_Sc_LoadTextlanguage>().setText("", "mainMenuSave", $" : {_Sc_DataToSave.instance.currentSlot + 1}");

    protected override void OnEnabled()
    {
        checkSaveFile();
        Run(WarnWhileUnsaved());
    }

    private IEnumerator<Wait> WarnWhileUnsaved()
    {
        while (warning.Active = !_Sc_DataToSave.instance.TrySave())
            yield return BeforeNextTry;
    }
}
