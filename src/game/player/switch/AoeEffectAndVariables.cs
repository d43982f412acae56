namespace Korvan.Game;

/// <summary>A variant of the burst area: its size, and values for the fields of <see cref="_Sc_AoeStats"/>.</summary>
public sealed class AoeEffectAndVariables
{
    public string _nameType = "";
    public float _scaleX = 1;
    public float _scaleY = 1;
    public float lifetime;

    public bool dealDamages;
    public float damages;
    public float critChance;
    public float critBonus;

    public bool isDot;
    public float dotDamages;
    public float dotDuration;

    public bool isStun;
    public float stuntime;

    public bool isPushback;
    public float pushbackPower;

    public bool destroyProjs;
    public bool transformProj;
    public bool giveHealth;
    public bool giveBlueHealth;
    public bool healCharacterActif;
    public bool healCharacterInactif;
    public float heal;
    public float blueHeal;

    public void CopyTo(_Sc_AoeStats area)
    {
        (area.dealDamages, area.damages) = (dealDamages, damages);
        (area.critChance, area.critBonus) = (critChance, critBonus);
        (area.isDot, area.dotDamages, area.dotDuration) = (isDot, dotDamages, dotDuration);
        (area.isStun, area.stuntime) = (isStun, stuntime);
        (area.isPushback, area.pushbackPower) = (isPushback, pushbackPower);
        (area.destroyProjs, area.transformProj, area.lifetime) = (destroyProjs, transformProj, lifetime);
        (area.giveHealth, area.heal) = (giveHealth, heal);
        (area.giveBlueHealth, area.blueHeal) = (giveBlueHealth, blueHeal);
        (area.healCharacterActif, area.healCharacterInactif) = (healCharacterActif, healCharacterInactif);
    }
}
