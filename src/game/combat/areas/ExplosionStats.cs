namespace Korvan.Game;

/// <summary>An explosion's damage, push and freeze, and whom it hurts.</summary>
public struct ExplosionStats
{
    public float damageB;
    public bool canPushbackB;
    public float pushbackForceB;
    public bool canHitPlayerSource;
    public bool canHitEnmSource;
    public bool canFreezeB;
    public float freezeDurationB;
    public float freezeForceB;
}
