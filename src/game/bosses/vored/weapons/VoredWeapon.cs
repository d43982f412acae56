namespace Korvan.Game;

/// <summary>A pooled weapon that Vored summons. It may carry guns on its root, and it ends by deactivating itself.</summary>
public abstract class VoredWeapon : Component
{
    public _Sc_audioEvent? attkSound;

    private readonly List<_Sc_attkEnnemy> guns = [];
    private _Sc_CharaHealthOpti? enemyHealth;

    /// <summary>The part that hurts.</summary>
    protected abstract Entity Edge { get; }

    /// <summary>Ends it at once, whatever it is doing.</summary>
    public abstract void cancelWeapon();

    protected override void OnCreated() => Entity.GetAll(guns);

    /// <summary>Readies the edge and the guns, however their last use ended.</summary>
    protected void Arm(_Sc_CharaHealthOpti wielder)
    {
        enemyHealth = wielder;
        Edge.Require<_Sc_AcientWeaponsCollision>().SetWeaponValues(wielder);
        guns.ForEach(static gun => gun.Revive());
    }

    protected void Fire()
    {
        foreach (var gun in guns)
            gun.checkTirLaunch(enemyHealth);
    }

    protected void Silence() => guns.ForEach(static gun => gun.isDead = true);
}
