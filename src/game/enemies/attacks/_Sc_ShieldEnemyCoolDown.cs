namespace Korvan.Game;

/// <summary>The time between two shields of a caster.</summary>
public sealed class _Sc_ShieldEnemyCoolDown : Component
{
    public float timeCoolDown = 10;

    public bool canShield = true;

    public void startCoolDown()
    {
        canShield = false;
        RunAfter(timeCoolDown, () => canShield = true);
    }

    // A caster that dies while cooling down would never shield again.
    protected override void OnDeactivated() => canShield = true;
}
