namespace Korvan.Game;

/// <summary>Names the save slot in use, warns for as long as something cannot be saved, and tells of a save that was set aside.</summary>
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

    // A disk that has come back meanwhile holds a game of its own, beside which the one played without it must be kept.
    protected override void OnAppQuit() => TrySave();

    private IEnumerator<Wait> WarnWhileUnsaved()
    {
        while (!TrySave())
        {
            Warn(SystemMessage.NotSaved);
            yield return BeforeNextTry;
        }
        if (_Sc_SaveSystem.SetAsideAs is { } aside)
            Warn("mainMenuSetAside", $" {aside}");
        else
            warning.Active = false;
    }

    private bool TrySave()
    {
        _Sc_OptionsToSave.instance.ReadIfLate();
        _Sc_RealAchievementsToSave.instance.ReadIfLate();
        bool isSaved = _Sc_DataToSave.instance.TrySave() && _Sc_SaveSystem.SaveRest();
        checkSaveFile();
        return isSaved;
    }

    private void Warn(string key, string end = "")
    {
        warning.Active = true;
        warning.Require<_Sc_LoadTextlanguage>().setText("", key, end);

        // The corner has told it, so the next run need not.
        _Sc_SaveSystem.HasNewFailure = false;
    }
}
