/*
 * Stops the way into the game at successive points: Title waits out the splash, Loading taps Space
 * there and waits for the gauge to pass half, and Menu goes on until the loader lets the pointer
 * through; the other two open panels straight from the main menu.
 */
namespace Korvan.Tools;

/// <summary>The screens between starting the game and playing it.</summary>
public static class FrameScenarios
{
    [Scenario("title")]
    public static void Title(Host host)
    {
        Scenes.LoadNow(GameContent.FirstScene);
        host.Until(() => _Sc_SplashScreenManager.instance.doneSplashing);
    }

    [Scenario("loading")]
    public static void Loading(Host host)
    {
        Title(host);
        host.Input.Tap(Key.Space);
        host.Until(() => SceneLoader.instance.m_LoadingGauge.Fill > 0.5f);
    }

    [Scenario("quit-question")]
    public static void QuitQuestion(Host host)
    {
        host.StartMainMenu().ShowExitMenu();
        host.Seconds(0.6f);
    }

    [Scenario("about")]
    public static void About(Host host)
    {
        host.StartMainMenu().AboutButtonClick();
        host.Seconds(0.6f);
    }

    [Scenario("main-menu")]
    public static void Menu(Host host)
    {
        Loading(host);
        host.Until(() => !SceneLoader.instance.m_CanvasGroup.BlocksPointer);
    }
}
