using static Korvan.Game.Rarity;

namespace Korvan.Content;

// What is summoned, laid down, or works at once.
public static partial class AbilityBook
{
    private static _Sc_tacticalAbility[] Allies() =>
        [
            Turret(Damage(Common, 0.09f)).As("turret", Common, uses: 4, cooldown: 8, Sounds.Deploy),
            Turret(Damage(Epic, 0.03f))
                .With(t => (t.canFollowToSend, t.lifetimeToSend) = (true, 16))
                .With(t =>
                    (t.projectileCanBurstToSend, t.projectileBurstNumberToSend, t.projectileBurstDelayToSend) = (
                        true,
                        2,
                        Balance.Weapons.BurstDelay
                    )
                )
                .As("escort-turret", Epic, uses: 4, cooldown: 10, Sounds.Deploy),
            Turret(Damage(Epic, 0.025f))
                .With(t =>
                    (t.projectileCanDotToSend, t.projectileDotDamageToSend, t.projectileDotDurationToSend) = (
                        true,
                        2,
                        4
                    )
                )
                .With(t => (t.explodeOnDeathToSend, t.explodeOnDeathDamageToSend) = (true, Damage(Epic, 0.4f)))
                .As("venom-turret", Epic, uses: 4, cooldown: 8, Sounds.Deploy),
            Turret(Damage(Legendary, 0.06f))
                .With(t => (t.multitargetToSend, t.projectileCanGhostToSend) = (true, true))
                .As("triple-turret", Legendary, uses: 4, cooldown: 10, Sounds.Deploy),
            Decoy(seconds: 8)
                .With(d => d.isContinuousToSend = true)
                .As("decoy", Common, uses: 6, cooldown: 8, Sounds.DecoyPlace),
            Decoy(seconds: 5)
                .With(d =>
                    (d.isGluttonyToSend, d.damageToSend, d.canStunToSend, d.stunTimeToSend) = (
                        true,
                        Damage(Epic, 1.2f),
                        true,
                        2
                    )
                )
                .As("booby-trap", Epic, uses: 6, cooldown: 6, Sounds.DecoyPlace),
            Minions(FxColor.Friendly, "scarab", 3, Damage(Common, 0.45f))
                .As("scarabs", Common, uses: 6, cooldown: 5, Sounds.ScarabHatch),
            Minions(FxColor.Fire, "scarab-fire", 3, Damage(Epic, 0.25f))
                .With(m => m.aoeToSend = true)
                .As("fire-scarabs", Epic, uses: 6, cooldown: 5, Sounds.ScarabHatch),
            Minions(FxColor.Heal, "scarab-dew", 2, Damage(Legendary, 0.5f))
                .With(m => m.healToSend = true)
                .As("dew-scarabs", Legendary, uses: 3, cooldown: 8, Sounds.ScarabHatch)
                .NeverRefilled(),
            // The roll skips the first 1 of the weights, so the explosion needs 2 for even odds.
            new _Sc_TotemAbility
            {
                releaseDelay = Pylons.TotemCharge,
                baseDamage = Damage(Epic, 0.85f),
                canExplo = 2,
            }.As("totem", Epic, uses: 7, cooldown: 4),
        ];

    private static _Sc_tacticalAbility[] Fields() =>
        [
            new _Sc_arcTeslaAbility { damage = Damage(Common, 0.13f), killBullets = true }.As(
                "pylon",
                Common,
                uses: 20,
                cooldown: 0.7f,
                Sounds.Shock
            ),
            new _Sc_shieldAbility { shieldLifePointsToSend = 40 }.As(
                "dome",
                Common,
                uses: 6,
                cooldown: 8,
                Sounds.Barrier
            ),
            new _Sc_slowZoneAbility
            {
                slowZoneObjToSend = Zones.SlowZone,
                lifeTimeToSend = 7,
                speedMalusToSend = 1.5f,
            }.As("hourglass", Common, uses: 6, cooldown: 8),
            new _Sc_PysmExtractorAbility { gainPerTarget = 25 }.As(
                "siphon",
                Common,
                uses: 10,
                cooldown: 3,
                Sounds.PowerUp
            ),
            Pulses(Damage(Common, 0.25f)).As("pulse", Common, uses: 6, cooldown: 7),
            Pulses(Damage(Epic, 0.17f))
                .With(p => (p.canStunToSend, p.stunTimeToSend) = (true, 0.6f))
                .As("stun-pulse", Epic, uses: 5, cooldown: 8),
            Pulses(Damage(Epic, 0.08f))
                .With(p => (p.canDotToSend, p.dotDamageToSend, p.dotDurationToSend) = (true, VenomTick, VenomTicks))
                .As("venom-pulse", Epic, uses: 5, cooldown: 8),
            new _Sc_blackHoleAbility
            {
                blackHoleObjToSend = Zones.BlackHole,
                lifeTimeToSend = Zones.BlackHoleSeconds,
            }.As("black-hole", Epic, uses: 6, cooldown: 8),
            new _Sc_stalactiteAbility { damageToSend = Damage(Epic, 0.28f) }.As("icefall", Epic, uses: 6, cooldown: 5),
            new _Sc_torpedoAbility
            {
                damage = Damage(Epic, 0.8f),
                useNumberBonusDamage = 1.2f,
                canStun = true,
                stunTime = 1,
            }.As("sunlance", Epic, uses: 8, cooldown: 3, Sounds.LaserCharge),
            new _Sc_otherAbility { objToCreate = Zones.Spring }
                .As("spring", Legendary, uses: 2, cooldown: 10, Sounds.Heal)
                .NeverRefilled(),
        ];

    private static _Sc_tacticalAbility[] Instants() =>
        [
            new _Sc_lockpickAbility().As("lockpick", Common, uses: 2, cooldown: 1, Sounds.Unlock),
            new _Sc_healAbility().As("repair-kit", Epic, uses: 2, cooldown: 3, Sounds.Heal).NeverRefilled(),
            new _Sc_reversePortatifAbility().As("mirror", Epic, uses: 7, cooldown: 5, Sounds.Reflect),
            new _Sc_detonateurAbility { damageToSend = Damage(Epic, 1.3f) }.As(
                "detonator",
                Epic,
                uses: 6,
                cooldown: 5,
                Sounds.Countdown
            ),
            new _Sc_epidemieAbility
            {
                damageToSend = Damage(Epic, 0.85f),
                dotDamageToSend = VenomTick,
                dotDurationToSend = VenomTicks,
            }.As("plague", Epic, uses: 4, cooldown: 8),
            // Its damage is that of any shock area, which is little.
            new _Sc_foudreAbility().As("tempest", Common, uses: 10, cooldown: 3, Sounds.Lightning),
            new _Sc_shockwaveAbility
            {
                damageToSend = Damage(Legendary, 0.8f),
                canStunToSend = true,
                stunTimeToSend = 2.5f,
            }.As("gong", Legendary, uses: 4, cooldown: 10, Sounds.Gong),
            // Worth far more than the shield that a charge would otherwise give.
            new _Sc_otherAbility { objToCreate = Zones.Star, refilledByCharges = false }.As(
                "star",
                Legendary,
                uses: 5,
                cooldown: 10,
                Sounds.PowerUp
            ),
        ];

    private static _Sc_tourelleAbility Turret(float damage) =>
        new()
        {
            projectileNumberToSend = 1,
            projectileDamageToSend = damage,
            projectileSpeedToSend = 70,
            projectileCdTimeToSend = Summons.TurretCadence,
            detectionDistanceToSend = 48,
            lifetimeToSend = 10,
            rotationRangeToSend = 2,
        };

    private static _Sc_leurreAbility Decoy(float seconds) =>
        new()
        {
            leurreObjToSend = Summons.Decoy,
            leurreLifetimeToSend = seconds,
            startUpCollToSend = 0.2f,
            colLifeTimeToSend = seconds,
        };

    private static _Sc_minikazeAbility Minions(Color color, string look, int count, float damage) =>
        new()
        {
            minikazeObjToSend = Summons.Minion(color, look),
            minikazeNumberToSend = count,
            delayBetweenMinikazeToSend = 0.35f,
            explosionToSend = true,
            damageToSend = damage,
            speedToSend = 32,
            detectionDistanceToSend = 45,
        };

    private static _Sc_impulsionAbility Pulses(float damage) =>
        new()
        {
            impulsionObjToSend = Zones.Wave,
            damageToSend = damage,
            lifeTimeToSend = 5.9f,
            impulsionIntervalToSend = 0.4f,
        };
}
