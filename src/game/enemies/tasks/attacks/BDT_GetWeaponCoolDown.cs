namespace Korvan.Game;

/// <summary>Reads the cooldown of the gun with an id.</summary>
public sealed class BDT_GetWeaponCoolDown : AiAction
{
    public Shared<int> attackID = 0;
    public Entity? gunToUse;
    public Shared<float> attkCoolDown = 0;

    private _Sc_attkEnnemy? selected;

    protected override void Act()
    {
        selected = (gunToUse ?? Owner).FindGun(attackID.Value) ?? selected;
        if (selected != null)
            attkCoolDown.Value = selected.cdTime;
    }
}
