namespace Korvan.Game;

/// <summary>Plays the recap screen's opening, closing and slides between tabs.</summary>
public sealed class _Sc_persoRecapMenuAnimations()
    : LookDriver("Open", "Close", "goToVevid", "goToKorvan", "goToWeapon", "goToWeapon2", "goToSettings")
{
    public void openAnim() => myAnimator?.SetTrigger("open");

    public void closeAnim() => myAnimator?.SetTrigger("close");

    public void videAnim() => myAnimator?.SetTrigger("hide");

    public void GoToVevid(bool forward) => myAnimator?.SetTrigger(forward ? "vevid" : "vevid_bwd");

    public void GoToWeapon(bool forward) => myAnimator?.SetTrigger(forward ? "weapon" : "weapon_bwd");

    public void GoToKorvan(bool forward) => myAnimator?.SetTrigger(forward ? "korvan" : "korvan_bwd");

    public void GoToSettings(bool forward) => myAnimator?.SetTrigger(forward ? "settings" : "settings_bwd");

    public void goToVevid() => Show("goToVevid");

    public void goToWeapon() => Show("goToWeapon");

    public void goToWeapon2() => Show("goToWeapon2");

    public void goToKorvan() => Show("goToKorvan");

    public void goToSettings() => Show("goToSettings");
}
