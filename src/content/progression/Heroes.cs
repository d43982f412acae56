namespace Korvan.Content;

/// <summary>The five Korvans as the menus know them. Each upgrade builds one effect into one of the two attacks.</summary>
public static class Heroes
{
    private const int Attacks = 2;
    private const int FirstMastery = 8;

    public static readonly IReadOnlyList<HeroDataAsset> All =
    [
        Hero(
            0,
            (0.6f, 0.6f, 0.6f, 1),
            primary: "cadence pierce homing explosion multishot",
            secondary: "damage stun molotov split scatter"
        ),
        Hero(
            1,
            (1, 0.2f, 0.4f, 0.6f),
            primary: "range damage bounce flame armour",
            secondary: "size cadence flank split multishot"
        ),
        Hero(
            2,
            (0.6f, 0.6f, 1, 0.6f),
            primary: "damage homing pinball shock lightning",
            secondary: "range stun bounce boomerang cage"
        ),
        Hero(
            3,
            (0.8f, 1, 0.4f, 0.4f),
            primary: "cadence surgical bounce slayer rail",
            secondary: "damage freeze cadence spark chain"
        ),
        Hero(
            4,
            (0.4f, 0.8f, 0.8f, 0.8f),
            primary: "speed cadence contagion affliction multishot",
            secondary: "growing bleed homing flame pulsar"
        ),
    ];

    public static HeroDataAsset Of(KorvanModel model) =>
        All[Korvans.All.Index().First(entry => entry.Item == model).Index];

    /// <summary>The attack, 0 or 1, that the upgrade of a number belongs to.</summary>
    public static int AttackOf(int upgradeNumber) => upgradeNumber % Attacks;

    /// <summary>Every hero's upgrades of one attack, as the run applies them.</summary>
    public static List<ComposUpTir1> UpgradesOf(int attack) =>
        [
            .. All.SelectMany(hero => hero.ComposUpTirTable.Where((_, number) => AttackOf(number) == attack))
                .Select(upgrade => new ComposUpTir1
                {
                    id = upgrade.id,
                    ComposUpName = upgrade.ComposUpName,
                    ComposUpdata = upgrade.ComposUpdata,
                    unlocked = true,
                }),
        ];

    private static HeroDataAsset Hero(
        int id,
        (float Offense, float Range, float Mobility, float Ease) ratings,
        string primary,
        string secondary
    )
    {
        string name = Korvans.All[id].Name;
        string key = $"hero{char.ToUpperInvariant(name[0])}{name[1..]}";
        string[][] effects = [primary.Split(' '), secondary.Split(' ')];
        var primaryIcon = Art.Sprite($"icons/korvans/{name}-primary");
        var secondaryIcon = Art.Sprite($"icons/korvans/{name}-secondary");
        return new()
        {
            HeroId = id,
            HeroName = key,
            HeroDescription = $"{key}Text",
            HeroIcon = Art.Sprite($"icons/korvans/{name}"),
            HeroIconSelected = Art.Sprite($"icons/korvans/{name}-chosen"),
            EnergyBarIconScale = new(92),
            PrimaryIcon = primaryIcon,
            PrimaryTitle = $"{key}Primary",
            PrimaryDescription = $"{key}PrimaryText",
            SecondaryIcon = secondaryIcon,
            SecondaryTitle = $"{key}Secondary",
            SecondaryDescription = $"{key}SecondaryText",
            Offense = ratings.Offense,
            Range = ratings.Range,
            Mobility = ratings.Mobility,
            EaseOfUse = ratings.Ease,
            ComposUpSlot1 = SecondSlot("upgradeSlotPrimary", primaryIcon),
            ComposUpSlot2 = SecondSlot("upgradeSlotSecondary", secondaryIcon),
            ComposUpTirTable =
            [
                .. Balance.Mastery.UpgradeLevels.Select(
                    (level, number) => Upgrade(id, key, number, level, effects[AttackOf(number)][number / Attacks])
                ),
            ],
        };
    }

    private static HeroDataAsset.ComposUp Upgrade(int heroId, string heroKey, int number, int level, string effectId)
    {
        string place = $"{"PS"[AttackOf(number)]}{number / Attacks + 1:00}";
        var effect = UpgradeEffects.Make(effectId);
        // Most of a shell's harm is its blast, so more damage must mean a stronger blast too.
        effect.explosionBonus += MathF.Max(effect.damageBonus, 0);
        effect.composUpName = heroKey + place;
        effect.composUpDescription = $"{heroKey}{place}Text";
        effect.composUpIcon = Art.Sprite($"icons/upgrades/{Korvans.All[heroId].Name}-{place.ToLowerInvariant()}");
        effect.isMasteryUnlock = number >= FirstMastery;
        return new(effect, level, $"{heroId + 1}{place}", effect.composUpName);
    }

    private static _Sc_puceData SecondSlot(string key, Sprite icon) =>
        new()
        {
            composUpName = key,
            composUpDescription = $"{key}Text",
            composUpIcon = icon,
            isMasteryUnlock = true,
            isSpecialMasteryUnlock = true,
        };
}
