namespace Korvan.Game;

/// <summary>Decides between tutorial and run, then starts what the biome scene needs before its dungeon.</summary>
public sealed class SceneAdapter : Component
{
    private const int Pilot = 0;
    private const int TutorialHero = 3;

    // The scene's other start hooks may count on the player being there.
    protected override int Order => -5;

    protected override void OnStart()
    {
        GoToSelectCharMenu();
        activateObjects();
    }

    private static void GoToSelectCharMenu()
    {
        var run = _Sc_roundManager.instance;
        run.tuto = SceneLoader.TutorialIsDue;
        if (!run.tuto)
            return;
        Sc_BotsDictionnary.Reset();
        Sc_BotsDictionnary.AddToDictionnary(Pilot, playerId: 0);
        Sc_BotsDictionnary.AddToDictionnary(TutorialHero, playerId: 0);
        run.mustCreateTutoBiome = true;
    }

    private static void activateObjects()
    {
        PlayingPlayers.instance.manualStart();
        _Sc_camera.instance.manualStart();
        Pause.instance.ManualStart(needInit: true);
        MenuPassif.instance.ManualStart();
        _Sc_energieRobotHud.instance.manualStart();
        _Sc_moneyManager.instance.manualStart();
    }
}
