namespace Korvan.Game;

/// <summary>Deploys a turret if the drone may, only checks that it may, or recalls them all.</summary>
public sealed class BDT_droneTurretCall : AiCondition
{
    public bool Checker;
    public bool killTurrets;

    protected override bool Holds()
    {
        var drone = Owner.Require<_Sc_DroneTurrets>();
        if (Checker)
            return drone.checkTurretNumber();
        if (killTurrets)
            drone.killTurrets();
        else if (drone.checkTurretNumber())
            drone.SpawnTurret();
        else
            return false;
        return true;
    }
}
