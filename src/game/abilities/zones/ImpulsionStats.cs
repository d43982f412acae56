namespace Korvan.Game;

/// <summary>What a pulsing shock wave does. What is not named is 0 or false, but for the size.</summary>
public struct ImpulsionStats()
{
    public bool canStun;
    public bool canDot;
    public bool freeze;
    public bool pinata;
    public bool brand;
    public bool trapped;
    public bool armoured;
    public float damage;
    public float lifetime;
    public float impulsionInterval;
    public float stunTime;
    public float dotDamage;
    public float dotDuration;
    public float freezeTime;
    public float freezeForce;
    public float pinataTime;
    public float pinataChances;
    public float trapDamage;
    public float charmChances;
    public float harvestChances;
    public float harvestQuantity;
    public float sharpDamages;
    public float afflictionRatio;
    public float radioChance;
    public bool shock;

    /// <summary>The wave rides on a shot and not on the player.</summary>
    public bool fromBullet;
    public Entity? bulletParent;
    public float sizeMultiplier = 1;
}
