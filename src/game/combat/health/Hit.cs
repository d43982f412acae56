namespace Korvan.Game;

/// <summary>One hit on an enemy, a boss or a prop. What is not named is 0 or false.</summary>
public struct Hit
{
    public float damageToDeal;

    /// <summary>The hit poisons.</summary>
    public bool isDot;
    public float dotDamages;

    /// <summary>Poison length for each stack, in ticks of half a second.</summary>
    public float dotDuration;

    /// <summary>Colours the number and travels with a curse. The stun itself is the caller's to apply.</summary>
    public bool isStun;
    public float stunTime;
    public float critChance;

    /// <summary>The percentage of the damage that a critical hit adds.</summary>
    public float critBonus;

    /// <summary>A surgical hit.</summary>
    public bool isChir;
    public float harvestChances;

    /// <summary>The damage of each bleeding tick.</summary>
    public float sharpDamages;
    public float impiousDamages;
    public bool fromArmorSpike;

    /// <summary>0 asks for no hit stop (player shots). Areas pass 1, lasers and chain links 3.</summary>
    public float hitStopReducer;
    public _Sc_pistolBullet? pistolBulletReceived;

    /// <summary>Damage alone, as areas and passives deal it.</summary>
    public static Hit Plain(float damage) => new() { damageToDeal = damage, hitStopReducer = 1 };
}
