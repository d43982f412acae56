namespace Korvan.Game;

/// <summary>The branded enemies, each of which raises the damage that every enemy takes.</summary>
public sealed class _Sc_BrandedEnemiesLits : Singleton<_Sc_BrandedEnemiesLits>
{
    public readonly List<Entity> ennemies = [];
    public float multiplier = 1;

    public void setBrandedList(Entity branded, bool add) => ennemies.SetListed(branded, add);

    public float getMutiplier()
    {
        var hub = Sc_Cerveau.instance;
        float perBrand = hub.sc_switch.IsPilot
            ? hub.sc_player_fire.brandDamage
            : hub.sc_korvan_fire.brandDamage + hub.sc_korvan_fireSecondary.brandDamage;
        return multiplier + perBrand * ennemies.Count;
    }
}
