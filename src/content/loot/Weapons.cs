using static Korvan.Content.Balance.Weapons;

namespace Korvan.Content;

/// <summary>Every weapon of the pilot. An id names its art ("weapons/id", "icons/gun-id") and its texts.</summary>
public static class Weapons
{
    private const float DrawFrames = 42;

    /// <summary>The gun in the hand: still until it fires, then a kick.</summary>
    private static readonly AnimatorController Handling = Controllers.Pulses("idle", "attack");

    private static readonly Kind Pistols = new(0, Pistol, Sounds.PistolShot, Spread: 3, Shake: 0.25f);

    // Slower than the attack's shortest cooldown, so that a chip can still quicken them.
    private static readonly Kind Rifles = new(
        1,
        Rifle with
        {
            Damage = 7.5f,
            Cooldown = 0.25f,
        },
        Sounds.RifleShot,
        Spread: 5,
        Shake: 0.18f
    );
    private static readonly Kind Shotguns = new(2, Shotgun, Sounds.ShotgunShot, Spread: 6, Shake: 0.8f);
    private static readonly Kind Snipers = new(3, Sniper, Sounds.SniperShot, Spread: 0, Shake: 0.9f);

    /// <summary>The gun that every run starts with, and the one that the tutorial hands over.</summary>
    public static readonly _Sc_weaponData Default = Make("cadet", Pistols with { Pace = Starter }, Rarity.Common);

    public static readonly IReadOnlyList<_Sc_weaponData> All =
    [
        Make(
            "sunspike",
            Pistols.Sounding(Sounds.PistolHeavyShot),
            Rarity.Common,
            power: 1.6f,
            interval: 1.6f,
            w => (w.stunChance, w.sizeMultiplier) = (15, 1.3f)
        ),
        Make(
            "skipper",
            Pistols.Sounding(Sounds.SpringShot),
            Rarity.Common,
            tune: w => (w.bounceNumber, w.bounceDamage, w.lifetime) = (2, 1.25f, w.lifetime * 2)
        ),
        Make(
            "wasp",
            Pistols.Sounding(Sounds.StingShot),
            Rarity.Epic,
            power: 0.85f,
            tune: w => (w.bulletHomingChance, w.dotChance, w.speed) = (100, 35, 60)
        ),
        Make(
            "twin-oath",
            Pistols.Sounding(Sounds.OathShot),
            Rarity.Epic,
            power: 0.85f,
            tune: w => (w.burstNumber, w.brand, w.brandDamage) = (2, true, 0.08f)
        ),
        Make(
            "homecoming",
            Pistols.Sounding(Sounds.Boomerang),
            Rarity.Legendary,
            power: 0.75f,
            interval: 1.3f,
            w => (w.boomerang, w.bulletGhostChance, w.lifetime) = (true, 100, 0.55f)
        ),
        Make(
            "thunderhead",
            Pistols.Sounding(Sounds.ThunderShot),
            Rarity.Legendary,
            power: 0.85f,
            interval: 1.3f,
            w => (w.lightning, w.electroChances) = (true, 30)
        ),
        Make(
            "rattle",
            Rifles.Sounding(Sounds.RattleShot),
            Rarity.Common,
            power: 1.05f,
            interval: 0.9f,
            w => (w.rotationRange, w.randomSize, w.minSize, w.maxSize) = (11, true, 0.7f, 1.4f)
        ),
        Make(
            "triad",
            Rifles,
            Rarity.Common,
            power: 0.9f,
            interval: 1.4f,
            w => (w.burstNumber, w.rotationRange) = (3, 1)
        ),
        Make(
            "hoarfrost",
            Rifles.Sounding(Sounds.FrostShot),
            Rarity.Epic,
            tune: w => (w.freeze, w.freezeForce, w.freezeTime) = (true, Chips.FrostForce, 2)
        ),
        Make(
            "tithe",
            Rifles.Sounding(Sounds.TitheShot),
            Rarity.Epic,
            tune: w => (w.pinata, w.pinataChances, w.pinataTime, w.harvestChances) = (true, 3, 1, 5)
        ),
        Make(
            "hive",
            Rifles.Sounding(Sounds.SwarmShot),
            Rarity.Legendary,
            power: 0.45f,
            interval: 1.4f,
            w =>
                (w.bulletNumber, w.bulletHomingChance, w.speed, w.lifetime, w.sizeMultiplier) = (
                    3,
                    100,
                    55,
                    1.3f,
                    0.75f
                )
        ),
        Make(
            "heirloom",
            Rifles.Sounding(Sounds.RiflePulseShot),
            Rarity.Legendary,
            tune: w => (w.legacy, w.proximityReport) = (true, true)
        ),
        Make(
            "thresher",
            Shotguns,
            Rarity.Common,
            tune: w => (w.hasAttackEndSound, w.attackEndSound) = (true, Sounds.ShotgunPump)
        ),
        Make(
                "trident",
                Shotguns.Sounding(Sounds.HarpoonShot),
                Rarity.Common,
                power: 1.5f,
                tune: w =>
                    (w.bulletNumber, w.bulletGhostChance, w.funnelAnchorForce, w.lifetime) = (
                        3,
                        100,
                        1,
                        w.lifetime * 1.5f
                    )
            )
            .WithOneSlot(),
        Make(
            "cinder",
            Shotguns.Sounding(Sounds.CinderShot),
            Rarity.Epic,
            power: 1.3f,
            tune: w => (w.bulletNumber, w.canMolotov, w.molotovDamage) = (3, true, 0.3f)
        ),
        Make(
            "doorknocker",
            Shotguns.Sounding(Sounds.ShotgunHeavyShot),
            Rarity.Epic,
            interval: 1.2f,
            tune: w =>
                (w.armoured, w.proximityReport, w.lifetime, w.sizeMultiplier) = (true, true, w.lifetime * 0.7f, 1.4f)
        ),
        Make(
            "lyre",
            Shotguns.Sounding(Sounds.LyreShot),
            Rarity.Legendary,
            power: 0.7f,
            tune: w => (w.chain, w.speed, w.lifetime, w.rotationRange) = (true, 42, 1, 0)
        ),
        Make(
            "starburst",
            Shotguns.Sounding(Sounds.StarShot),
            Rarity.Legendary,
            power: 1.4f,
            tune: w => (w.bulletNumber, w.bulletsOnDestroyChance) = (3, 100)
        ),
        Make(
            "needle",
            Snipers.Sounding(Sounds.NeedleShot),
            Rarity.Common,
            power: 0.9f,
            tune: w => (w.bulletGhostChance, w.hasAttackEndSound, w.attackEndSound) = (100, true, Sounds.SniperBolt)
        ),
        Make(
                "longbow",
                Snipers.Sounding(Sounds.BowShot),
                Rarity.Common,
                power: 1.3f,
                interval: 0.4f,
                w => (w.chargeAtk, w.atkChargeTime, w.sizeMultiplier) = (true, DrawFrames, 1.4f)
            )
            .WithOneSlot(),
        Make(
            "scalpel",
            Snipers.Sounding(Sounds.ScalpelShot),
            Rarity.Epic,
            power: 0.95f,
            tune: w => (w.chirurgical, w.chirurgicalDamage, w.sharpDamages) = (true, 1, 2)
        ),
        Make(
            "comet",
            Snipers.Sounding(Sounds.RocketLaunch),
            Rarity.Epic,
            power: 0.65f,
            interval: 1.15f,
            w => (w.growingBullet, w.explodeChance, w.explodeDamage, w.speed, w.lifetime) = (true, 100, 24, 50, 1.6f)
        ),
        Make(
            "meridian",
            Snipers.Sounding(Sounds.SniperRailShot),
            Rarity.Legendary,
            power: 0.8f,
            tune: w => w.selfPulsar = true
        ),
        Make("regicide", Snipers, Rarity.Legendary, tune: w => (w.bossSlayer, w.voraceChances) = (1, 100)),
    ];

    public static _Sc_weaponData Named(string id) => All.Single(weapon => weapon.weaponCodeName == id);

    public static IReadOnlyList<_Sc_weaponData> OfRarity(int rarity) =>
        [.. All.Where(weapon => weapon.weaponRarity == rarity)];

    /// <summary>The kind's common gun, with its damage times <paramref name="power"/> and its cooldown times <paramref name="interval"/>.</summary>
    private static _Sc_weaponData Make(
        string id,
        Kind kind,
        int rarity,
        float power = 1,
        float interval = 1,
        Action<_Sc_weaponData>? tune = null
    )
    {
        var weapon = new _Sc_weaponData
        {
            weaponCodeName = id,
            weaponName = $"weapon-{id}",
            weaponDescription = $"weapon-{id}-text",
            weaponVisual = new RigData($"weapons/{id}").Clip("idle", Move.Still).Clip("attack", Move.Shoot, 0.16f),
            pickUpVisual = PickupParts.Floating($"icons/gun-{id}"),
            weaponAnimator = Handling,
            weaponPicto = Art.Sprite($"icons/gun-{id}"),
            weaponAudioEvent = kind.Sound,
            weaponType = kind.Type,
            weaponRarity = rarity,
            rarityFromObject = rarity,
            puceSlotNumber = SlotsByRarity[rarity],
            weaponCrebukPrice = Balance.Prices.WeaponByRarity[rarity],
            weaponNanitePrice = Balance.Prices.Nanites,
            shakeDuration = 0.12f,
            intensity = kind.Shake,
            shakeRandomness = 90,
            shakeVibrato = 30,
            bulletNumber = kind.Pace.Shots,
            damage = MathF.Round(kind.Pace.Damage * power * DamageFactorByRarity[rarity]),
            cdTime = kind.Pace.Cooldown * interval,
            speed = kind.Pace.Speed,
            lifetime = kind.Pace.Lifetime,
            rotationRange = kind.Spread,
            sizeMultiplierSpread = 0.7f,
            burstNumber = 1,
            burstDelay = BurstDelay,
            explodeDamage = ExplosionDamage,
            dotDamage = PoisonDamage,
            freezeTime = 0,
        };
        tune?.Invoke(weapon);
        return weapon;
    }

    /// <summary>What a common gun pays for hitting almost as hard as an epic one. The bench sells its second slot cheaply.</summary>
    private static _Sc_weaponData WithOneSlot(this _Sc_weaponData weapon)
    {
        weapon.puceSlotNumber = 1;
        return weapon;
    }

    /// <summary>What the weapons of one kind have in common.</summary>
    private sealed record Kind(int Type, Balance.Gun Pace, _Sc_audioEvent Sound, float Spread, float Shake)
    {
        public Kind Sounding(_Sc_simpleAudioEvent sound) => this with { Sound = sound };
    }
}
