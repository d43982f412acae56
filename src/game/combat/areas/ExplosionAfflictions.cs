namespace Korvan.Game;

/// <summary>An explosion's stun, poison, shock and critical hits.</summary>
public struct ExplosionAfflictions
{
    public bool canStunReceived;
    public float stunTimeReceived;
    public bool canDotReceived;
    public float dotDamageReceived;
    public float dotTimeReceived;
    public float critChanceReceived;
    public float critBonusReceived;
    public bool canShockReceived;
    public float afflictionRatioSent;
}
