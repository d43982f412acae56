namespace Korvan.Game;

/// <summary>A flag that comes on after a delay, to hold attacks back.</summary>
public sealed class _Sc_AttkEnmStartUp : Component
{
    public float delay;
    public bool canShoot;

    public void startUpAttk() => RunAfter(delay, () => canShoot = true);
}
