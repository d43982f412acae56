/*
 * Adds the cheat screen, a debug overlay and test components to a scene, but only when
 * App.IsDeveloper is true; both methods check that first and otherwise leave the scene as it was.
 * AddToBiome also supplies the DebugTests that the cheat screen's Credits button looks for.
 */
namespace Korvan.Content;

/// <summary>What a launch with the developer tools adds to the game's scenes. Any other launch gets none of it.</summary>
public static class DeveloperTools
{
    public static void AddServices(Entity scene)
    {
        if (!App.IsDeveloper)
            return;
        CheatScreen.AddTo(scene);

        var overlay = scene.AddChild("Debug overlay");
        overlay.Add<_Sc_SurviveLoads>();
        overlay.Add(new _Sc_DebugBuild { canUseDebugs = true });
        var lines = DebugOverlay.AddCanvas(overlay).AddRow(24).At(Anchor.Bottom, 0, 4);
        // Each call adds a new label, so the order of the assignments below is the order in the
        // row.
        Label Line() => lines.AddText("", DebugOverlay.Style);
        overlay.Add(
            new DebugInfo
            {
                tFPS = Line(),
                tVersion = Line(),
                tRoom = Line(),
            }
        );
        overlay.Add<FindActiveSkeletonsInScene>();
        overlay.Add<FindSingletonsInScene>();
    }

    public static void AddToBiome(Entity scene)
    {
        if (!App.IsDeveloper)
            return;
        var keys = scene.AddChild("Debug keys");
        keys.Add<_Sc_godMode>();
        keys.Add<_Sc_UnlockAllPassives>();
        keys.Add<DebugTests>();
        // The scene must already contain a _Sc_camera when this runs.
        scene.GetInChildren<_Sc_camera>()!.Entity.Add(new _Sc_debugMoveCam { speed = 4 });
    }
}
