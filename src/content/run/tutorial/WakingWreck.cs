namespace Korvan.Content;

/// <summary>Lights the tutorial's wreck up when the gauge is full, and takes it away when the player becomes the Korvan.</summary>
public sealed class WakingWreck : Component
{
    private const int Awake = 2;
    private const int Gone = 3;

    protected override void OnStart() => Run(Waking(Require<_Sc_carcasseDoliAnimState>()));

    private static IEnumerator<Wait> Waking(_Sc_carcasseDoliAnimState wreck)
    {
        while (Sc_Cerveau.instance is not { _sc_energieRobot.korvanReady: true })
            yield return Wait.Frame;
        wreck.changeAnimState(Awake);
        while (Sc_Cerveau.instance is not { sc_switch.IsKorvan: true })
            yield return Wait.Frame;
        wreck.changeAnimState(Gone);
    }
}
