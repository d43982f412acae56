namespace Korvan.Game;

/// <summary>The time between two of Akrux's turrets.</summary>
public sealed class _Sc_AkruxTurretCoolDown : Component
{
    public bool canTurret = true;

    [Unbuilt]
    public void StartCoolDown() { }
}
