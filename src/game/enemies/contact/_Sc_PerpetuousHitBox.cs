namespace Korvan.Game;

/// <summary>A trigger that hurts the pilot whenever it is touched.</summary>
public sealed class _Sc_PerpetuousHitBox : Component, IEnemyHazard
{
    public bool corrupted;

    public bool canDealDamage = true;

    private _Sc_CharaHealthOpti? _chara;

    public _Sc_CharaHealthOpti? Attacker => _chara;

    public void setChara(_Sc_CharaHealthOpti? source) => _chara = source;

    protected override void OnTriggerEnter(Collider other)
    {
        if (canDealDamage)
            this.HurtPilot(other, new() { isDot = corrupted });
    }
}
