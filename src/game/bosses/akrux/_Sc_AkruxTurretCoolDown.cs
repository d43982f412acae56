namespace Korvan.Game;

/// <summary>The time between two of Akrux's turrets.</summary>
public sealed class _Sc_AkruxTurretCoolDown : Component
{
    public float cooldownTime = 10;
    public bool canTurret = true;

    public void StartCoolDown()
    {
        canTurret = false;
        RunAfter(cooldownTime, () => canTurret = true);
    }

    // Going back to the pool ends the timer, which would leave the next fight without turrets.
    protected override void OnDeactivated() => canTurret = true;
}
