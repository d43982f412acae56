namespace Korvan.Game;

/// <summary>Makes a turret hurt its drone, along a beam.</summary>
public sealed class BDT_TurretDamageMaster : AiAction
{
    protected override void Act()
    {
        var turret = Owner.Require<_Sc_DroneTurretObject>();
        turret.damageMaster();
        if (turret._master != null)
            _Sc_TemplateLineRenderer.Link(Owner, turret._master.Entity);
    }
}
