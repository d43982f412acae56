namespace Korvan.Game;

/// <summary>Drives the Korvan's wreck in the tutorial.</summary>
public sealed class _Sc_carcasseDoliAnimState : Component
{
    public void changeAnimState(int state) => Require<Animator>().SetInt("state", state);
}
