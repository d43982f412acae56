namespace Korvan.Game;

/// <summary>The explosion of a trap mark planted on an enemy.</summary>
public struct TrapMarkStats
{
    public float Damage;
    public bool CanPush;
    public float PushForce;
    public bool canHitPlayer;
    public bool canHitEnm;
    public bool canStun;
    public float stunTime;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public float critChance;
    public float critBonus;
    public bool canFreeze;
    public float freezeDuration;
    public float freezeForce;
}
