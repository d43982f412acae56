namespace Korvan.Game;

/// <summary>Places and arms the pickups that enemies leave. Each answers null when its pool has nothing to give.</summary>
public static class EnemyDrops
{
    /// <summary>From the source to where a chip or a weapon lands.</summary>
    public static readonly Vector2 RewardOffset = new(-0.25f, 0);

    public static Entity? Key(Vector2 position) =>
        Drop<_Sc_keyCollider>(EffectTags.KeyPickUp, position, key => key.activation(false, false));

    public static Entity? Health(Vector2 position) =>
        Drop<_Sc_HealthPack>(EffectTags.HealthPickUp, position, pack => pack.activation(false, false));

    public static Entity? Energy(Vector2 position) =>
        Drop<_Sc_energiePack>(EffectTags.EnergyPickUp, position, pack => pack.activation());

    public static Entity? Ability(Vector2 position, int? rarity) =>
        Drop<_Sc_tacticalAbilityObject>(
            EffectTags.CTPickUp,
            position,
            ability =>
            {
                ability.rarityType = rarity ?? ability.rarityType;
                ability.activation(false, false);
            }
        );

    public static Entity? Chip(Vector2 position, int? rarity) =>
        Drop<_Sc_puceObject>(
            EffectTags.PucePickUp,
            position,
            chip =>
            {
                chip.rarityType = rarity ?? chip.rarityType;
                chip.activation(false, true, false);
            }
        );

    public static Entity? Weapon(Vector2 position, int rarity) =>
        Drop<_Sc_weaponObject>(
            EffectTags.WeaponPickUpObject,
            position,
            weapon =>
            {
                weapon.rarityType = rarity;
                weapon.activation(false, false, false);
            }
        );

    /// <summary>Makes a dropped pickup hop.</summary>
    public static void Pop(Entity? pickup) => pickup?.GetInChildren<_Sc_pickUpMovement>()?.spawnMovement(false);

    private static Entity? Drop<T>(string tag, Vector2 position, Action<T> arm)
        where T : class
    {
        var pickup = Effects.Place(tag, position);
        if (pickup?.GetInChildren<T>(includeInactive: true) is { } item)
            arm(item);
        return pickup;
    }
}
