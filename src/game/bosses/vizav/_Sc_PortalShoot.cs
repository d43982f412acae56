namespace Korvan.Game;

/// <summary>Creates the attack of a relay portal.</summary>
public sealed class _Sc_PortalShoot : Component
{
    public Template attkPref = null!;
    public Entity spawnPoint = null!;

    public void shoot() => attkPref.Spawn(spawnPoint.Position, spawnPoint.Angle);
}
