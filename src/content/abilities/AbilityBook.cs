namespace Korvan.Content;

/// <summary>Every tactical ability. Its texts are "ability-ID" and "ability-ID-text", and its icon "icons/abilities/ID".</summary>
public static partial class AbilityBook
{
    private const string KeyPrefix = "ability-";

    /// <summary>Has no use while only the pilot can die, so no pickup offers it.</summary>
    public static readonly _Sc_tacticalAbility Revival = new _Sc_resurectionAbility().As(
        "revival",
        Rarity.Legendary,
        uses: 1,
        cooldown: 10,
        Sounds.Heal
    );

    /// <summary>All that pickups offer.</summary>
    public static readonly IReadOnlyList<_Sc_tacticalAbility> All =
    [
        .. Grenades(),
        .. Ordnance(),
        .. Darts(),
        .. Throws(),
        .. Blades(),
        .. Allies(),
        .. Fields(),
        .. Instants(),
    ];

    /// <summary>The one that the tutorial hands out.</summary>
    public static _Sc_tacticalAbility First => Named("grenade");

    public static _Sc_tacticalAbility Named(string id) => All.Single(ability => IdOf(ability) == id);

    public static IReadOnlyList<_Sc_tacticalAbility> OfRarity(int rarity) =>
        [.. All.Where(ability => ability.rarity == rarity)];

    public static string IdOf(_Sc_tacticalAbility ability) => ability.abilityName[KeyPrefix.Length..];

    public static string IconOf(_Sc_tacticalAbility ability) => "icons/abilities/" + IdOf(ability);

    /// <summary>A share of what one use of an ability of that rarity should deal to one enemy.</summary>
    private static float Damage(int rarity, float share = 1) =>
        MathF.Round(Balance.Abilities.DamageByRarity[rarity] * share);

    private static _Sc_tacticalAbility As(
        this _Sc_tacticalAbility ability,
        string id,
        int rarity,
        int uses,
        float cooldown,
        _Sc_simpleAudioEvent? sound = null
    )
    {
        (ability.abilityName, ability.abilityDescription) = (KeyPrefix + id, $"{KeyPrefix}{id}-text");
        ability.abilitySprite = Art.Sprite(IconOf(ability));
        ability.rarity = ability.rarityFromObject = rarity;
        (ability.abilityNumberOfUse, ability.abilityCooldown) = (uses, cooldown);
        (ability.crebukPrice, ability.nanitePrice) = (Balance.Prices.AbilityByRarity[rarity], Balance.Prices.Nanites);
        (ability.abilitySound, ability.playSoundOnLaunch) = (sound ?? Sounds.AbilityLaunch, true);
        return ability;
    }

    /// <summary>For those that heal, or each hit would pay for its own cure.</summary>
    private static _Sc_tacticalAbility NeverRefilled(this _Sc_tacticalAbility ability) =>
        ability.With(a => a.refilledByHits = a.refilledByCharges = false);

    private static T With<T>(this T ability, Action<T> change)
        where T : _Sc_tacticalAbility
    {
        change(ability);
        return ability;
    }
}
