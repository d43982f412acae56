namespace Korvan.Game;

/// <summary>Plays the recap screen's opening, closing and slides between tabs.</summary>
public sealed class _Sc_persoRecapMenuAnimations()
    : StateDriver("Open", "Close", "goToVevid", "goToKorvan", "goToWeapon", "goToWeapon2", "goToSettings")
{
    public void openAnim() => _animator?.SetTrigger("open");

    public void closeAnim() => _animator?.SetTrigger("close");

    public void videAnim() => _animator?.SetTrigger("hide");

    public void GoToVevid(bool forward) => _animator?.SetTrigger(forward ? "vevid" : "vevid_bwd");

    public void GoToWeapon(bool forward) => _animator?.SetTrigger(forward ? "weapon" : "weapon_bwd");

    public void GoToKorvan(bool forward) => _animator?.SetTrigger(forward ? "korvan" : "korvan_bwd");

    public void GoToSettings(bool forward) => _animator?.SetTrigger(forward ? "settings" : "settings_bwd");

    public void goToVevid() => setState("goToVevid");

    public void goToWeapon() => setState("goToWeapon");

    public void goToWeapon2() => setState("goToWeapon2");

    public void goToKorvan() => setState("goToKorvan");

    public void goToSettings() => setState("goToSettings");
}
