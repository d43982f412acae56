namespace Korvan.Game;

/// <summary>Strikes back each time the enemy is hurt.</summary>
public sealed class _Sc_AttkOnHit : Component
{
    public bool instantiateType;
    public Template attkPref = null!;
    public bool shootType;
    public int attkID;

    public void Attk()
    {
        if (instantiateType)
            attkPref.Spawn(Position, Entity.Angle);
        if (shootType)
            Entity.FindGun(attkID)?.checkTirLaunch();
    }
}
