namespace Korvan.Game;

/// <summary>Silences or revives a gun: the enemy's first, or the first with an id.</summary>
public sealed class BDT_shootCancel : AiAction
{
    public bool useID;
    public int attackID;
    public Entity? gunToUse;
    public bool killBurst = true;

    private _Sc_attkEnnemy? _attkEnemy;

    protected override void OnAwake() =>
        _attkEnemy = useID
            ? (gunToUse ?? Owner).GetAll<_Sc_attkEnnemy>().Find(gun => gun.attackID == attackID)
            : Owner.Get<_Sc_attkEnnemy>();

    protected override void Act()
    {
        if (_attkEnemy != null)
            _attkEnemy.isDead = killBurst;
    }
}
