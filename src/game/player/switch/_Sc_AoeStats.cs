namespace Korvan.Game;

/// <summary>What one burst area does to the enemies and the shots that it touches.</summary>
public sealed class _Sc_AoeStats : Component
{
    /// <summary>The child that carries the <see cref="_Sc_AoeEffect"/>.</summary>
    public static readonly ChildPath Circle = new(1);

    // The heals are for bodies with an enemy's kind of health, as those of the older controller are. No hero has one.
    public bool giveHealth;
    public bool giveBlueHealth;
    public bool healCharacterActif;
    public bool healCharacterInactif;
    public float heal;
    public float blueHeal;

    /// <summary>Who released the area. Only the first two players are healed.</summary>
    public int playerID;
    public float lifetime;
    public float damages;
    public float dotDamages;
    public float dotDuration;
    public float stuntime;
    public float pushbackPower;
    public float critChance;
    public float critBonus;

    public bool dealDamages;
    public bool isDot;
    public bool isStun;
    public bool isPushback;

    /// <summary>Enemy shots vanish.</summary>
    public bool destroyProjs;

    /// <summary>Enemy shots hurt enemies from then on.</summary>
    public bool transformProj;

    public Entity aoeTransform => Entity;

    /// <summary>Does nothing: whoever releases an area writes its fields.</summary>
    public void setAoeStats() { }
}
