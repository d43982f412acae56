/*
 * Turns on developer mode before anything starts, then either opens the cheat panel in a run with
 * the backquote key, or loads the test scene with just the services started.
 */
namespace Korvan.Tools;

/// <summary>The game as it is with the developer tools.</summary>
public static class DeveloperScenarios
{
    [Scenario("cheat-panel")]
    public static void CheatPanel(Host host)
    {
        App.IsDeveloper = true;
        host.StartRun();
        host.Input.Tap(Key.Backquote);
        host.Frames(3);
    }

    [Scenario("test-scene")]
    public static void Prototypes(Host host)
    {
        App.IsDeveloper = true;
        host.StartServices();
        Scenes.LoadNow(TestScene.Name);
        host.Seconds(4);
    }
}
