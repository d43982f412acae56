namespace Korvan.Game;

/// <summary>Ground that is on fire. The ticks belong to the health of the enemy that stands in it.</summary>
public abstract class BurningGround : Component
{
    public float lifetime = 5;
    public float damageValue = 1;
    public float damageInterval = 1;
    public float critChance = 1;
    public float critBoost = 1;
    public bool isDot;
    public bool isStun;

    protected void Ignite(Collider hurtBox)
    {
        var tick = Hit.Plain(damageValue) with
        {
            critChance = critChance,
            critBonus = critBoost,
            isDot = isDot,
            isStun = isStun,
        };
        AbilityHits.EnterArea(hurtBox, tick, damageInterval, reachesAirborne: false);
    }
}
