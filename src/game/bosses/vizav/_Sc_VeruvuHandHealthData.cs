namespace Korvan.Game;

/// <summary>Ties one of Vizav's hands to his health.</summary>
public sealed class _Sc_VeruvuHandHealthData : Component
{
    public _Sc_CharaHealthOpti _bossHealth = null!;

    public float damageMultiplicator;
    public bool affectDots;

    [Unbuilt]
    public void damageHand(float damages, bool isDot, bool isStun, bool crit) { }

    [Unbuilt]
    public void loopDamage(float damage, bool isDot, bool isStun, bool isCrit, float interval) { }

    [Unbuilt]
    public void launchArcDamageLoop(float damageValue, float damageInterval, float critChance, float critBoost, bool fromSatelite) { }

    [Unbuilt]
    public void removeArc() { }
}
