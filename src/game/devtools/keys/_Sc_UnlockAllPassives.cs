/*
 * Polls three keys each frame and forwards them to the passive components of the Sc_Cerveau hub.
 * The keys are tested independently, so several can act in one frame. UnlockAll also serves the
 * unlock-all button of CheatPassives.
 */
namespace Korvan.Game;

/// <summary>H grants every passive, J every attack passive, and B the attack branch's test passive.</summary>
public sealed class _Sc_UnlockAllPassives : Component
{
    /// <summary>
    /// Reads the hub without testing Exists, so the caller must know that there is one, as OnFrame
    /// does.
    /// </summary>
    public static void UnlockAll()
    {
        var hub = Sc_Cerveau.instance;
        hub._sc_playerPassivesEnergy.activateAll();
        hub._sc_playerPassivesAttack.activateAll();
        hub._sc_playerPassivesSurvival.activateAll();
        hub._sc_playerPassiveStats.forceAllPassives(survi: true, soldi: true, scienti: true);
    }

    protected override void OnFrame()
    {
        if (!Sc_Cerveau.Exists)
            return;
        var hub = Sc_Cerveau.instance;
        if (DebugKeys.Pressed(Key.H))
            UnlockAll();
        if (DebugKeys.Pressed(Key.J))
        {
            hub._sc_playerPassivesAttack.activateAll();
            hub._sc_playerPassiveStats.forceAllPassives(survi: false, soldi: true, scienti: false);
        }
        if (DebugKeys.Pressed(Key.B))
            hub._sc_playerPassivesAttack.activateTesPassif();
    }
}
