namespace Korvan.Game;

/// <summary>Fires the gun with an id.</summary>
public sealed class BDT_ShootSelectFire : AiAction
{
    public Shared<int> attackID = 0;

    /// <summary>Where the guns are; the enemy's root by default.</summary>
    public Entity? gunToUse;
    public bool checkIdForEachCall;

    private _Sc_attkEnnemy? _accessBasicAttk;

    protected override void OnAwake() => Select();

    protected override void Act()
    {
        if (checkIdForEachCall)
            Select();
        _accessBasicAttk?.checkTirLaunch();
    }

    private void Select() => _accessBasicAttk = (gunToUse ?? Owner).FindGun(attackID.Value) ?? _accessBasicAttk;
}
