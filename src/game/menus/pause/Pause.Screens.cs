namespace Korvan.Game;

// A hidden screen keeps its behaviour, canvas and animator off, so that it costs nothing.
public sealed partial class Pause
{
    public void enablePauseMenuComponents() => SwitchScreen(PauseMenu.instance, true);

    public void disablePauseMenuComponents() => SwitchScreen(PauseMenu.instance, false);

    public void enableFullMapComponents() => SwitchMap(true);

    public void disableFullMapComponents() => SwitchMap(false);

    public void enableRecapMenuComponents() => SwitchScreen(PersoRecapScreen.instance, true);

    public void disableRecapMenuComponents() => SwitchScreen(PersoRecapScreen.instance, false);

    public void enableWeaponUpgradeMenuComponents() => SwitchScreen(_Sc_weaponUpgradeMenu.instance, true);

    public void disableWeaponUpgradeMenuComponents() => SwitchScreen(_Sc_weaponUpgradeMenu.instance, false);

    public void enablePassifMenuComponents() => SwitchScreen(MenuPassif.instance, true);

    public void disablePassifMenuComponents() => SwitchScreen(MenuPassif.instance, false);

    public void enableEndMenuComponents() => SwitchScreen(MenuFin.instance, true);

    public void disableEndMenuComponents() => SwitchScreen(MenuFin.instance, false);

    public void enableLocationComponents() => SwitchBanner(true);

    public void disableLocationComponents() => SwitchBanner(false);

    public void enableRewardMenuComponents() => SwitchScreen(_Sc_menuReward.instance, true);

    public void disableRewardMenuComponents() => SwitchScreen(_Sc_menuReward.instance, false);

    public void enableOnBoardingComponents() => SwitchScreen(_Sc_onBoardingObjectiveHud.instance, true);

    public void disableOnBoardingComponents() => SwitchScreen(_Sc_onBoardingObjectiveHud.instance, false);

    public void enableStoryComponents() => SwitchStory(true);

    public void disableStoryComponents() => SwitchStory(false);

    public void enableRespawnComponent() => SwitchScreen(_Sc_RespawnBlackScreen.instance, true);

    public void disableRespawnComponent() => SwitchScreen(_Sc_RespawnBlackScreen.instance, false);

    public void enableFadeUpComponent() => SwitchScreen(_Sc_FadeInUp.instance, true);

    public void disableFadeUpComponent() => SwitchScreen(_Sc_FadeInUp.instance, false);

    public void enableDialogueComponent() => SwitchDialogue(true);

    public void disableDialogueComponent() => SwitchDialogue(false);

    public void enableBossHealthComponents() => SwitchLook(_Sc_HealthBossDisplay.instance, true);

    public void disableBossHealthComponents() => SwitchLook(_Sc_HealthBossDisplay.instance, false);

    public void enableDisplayInputComponents() => SwitchLook(_Sc_DisplayInputs.instance, true);

    public void disableDisplayInputComponents() => SwitchLook(_Sc_DisplayInputs.instance, false);

    public void enableSystMessageComponents() => SwitchToast(true);

    public void disableSystMessageComponents() => SwitchToast(false);

    private static void SwitchScreen(Component screen, bool on)
    {
        screen.Enabled = on;
        SwitchLook(screen, on);
    }

    private static void SwitchLook(Component screen, bool on)
    {
        screen.Get<Canvas>()?.Enabled = on;
        screen.Get<Animator>()?.Enabled = on;
    }

    private static void SwitchMap(bool on)
    {
        SwitchScreen(FullMapMenu.instance, on);
        FullMapCameraPos.instance.Enabled = on;
        FullMapCameraPos.instance.Require<Camera>().Enabled = on;
    }

    private static void SwitchBanner(bool on)
    {
        SwitchScreen(_Sc_LocationTitleDisplay.instance, on);
        _Sc_LocationTitleDisplay.instance.Entity[0].Get<Animator>()?.Enabled = on;
    }

    private static void SwitchStory(bool on)
    {
        SwitchScreen(_Sc_IntroSpeech.instance, on);
        Scene.Find<_Sc_introSpeechVisuals>(includeInactive: true)?.Enabled = on;
    }

    private static void SwitchDialogue(bool on)
    {
        if (Sc_Cerveau.Exists)
            Hub.Entity[PlayerLayout.Pilot].Find(PilotLayout.DialogueCanvas)?.Get<Canvas>()?.Enabled = on;
    }

    private static void SwitchToast(bool on)
    {
        SwitchLook(SystemMessage.instance, on);
        SystemMessage.instance.notifParent.Get<Animator>()?.Enabled = on;
    }

    private void DisableMenus()
    {
        if (inAMenu)
            return;
        disableFullMapComponents();
        disablePauseMenuComponents();
        disableRecapMenuComponents();
        disablePassifMenuComponents();
        disableEndMenuComponents();
        disableWeaponUpgradeMenuComponents();
    }
}
