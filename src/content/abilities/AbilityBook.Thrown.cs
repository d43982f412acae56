using static Korvan.Game.Rarity;

namespace Korvan.Content;

// What is thrown, fired or swung.
public static partial class AbilityBook
{
    private const float VenomTick = 5;
    private const float VenomTicks = 8;
    private const float SeekerTurnRate = 420;

    private static _Sc_tacticalAbility[] Grenades() =>
        [
            Grenade(Damage(Common)).As("grenade", Common, uses: 8, cooldown: 3, Sounds.GrenadeThrow),
            Grenade(Damage(Common, 0.7f))
                .With(g =>
                    (g.grenadeDotToSend, g.grenadeDotDamageToSend, g.grenadeDotTimeToSend) = (
                        true,
                        VenomTick,
                        VenomTicks
                    )
                )
                .As("venom-grenade", Common, uses: 8, cooldown: 3, Sounds.GrenadeThrow),
            Grenade(Damage(Common, 0.6f))
                .With(g => (g.grenadeStunToSend, g.grenadeStunTimeToSend) = (true, 3))
                .As("flash-grenade", Common, uses: 8, cooldown: 4, Sounds.GrenadeThrow),
            Grenade(Damage(Common, 0.2f))
                .With(g => (g.isMolotovToSend, g.grenadeLifetimeToSend) = (true, 0.7f))
                .As("fire-flask", Common, uses: 6, cooldown: 4, Sounds.FlaskThrow),
            Grenade(Damage(Epic, 1.2f))
                .With(g =>
                    (g.isStickyEnmToSend, g.isStickyWallToSend, g.grenadeBounceNumberToSend, g.grenadeLifetimeToSend) =
                        (true, true, 0, 1.4f)
                )
                .As("burr-grenade", Epic, uses: 8, cooldown: 3, Sounds.GrenadeThrow),
            Grenade(Damage(Epic, 0.22f))
                .With(g => (g.isMiniGrenadeToSend, g.grenadeNumberToSend) = (true, 7))
                .With(g => (g.speedIntervalToSend, g.spreadIntervalToSend, g.lifeTimeIntervalToSend) = (16, 24, 0.25f))
                .As("cluster", Epic, uses: 6, cooldown: 4, Sounds.GrenadeLaunch),
            Grenade(Damage(Legendary, 0.75f))
                .With(g => g.infiniteUses = true)
                .As("endless-grenade", Legendary, uses: 1, cooldown: 9, Sounds.GrenadeThrow),
        ];

    private static _Sc_tacticalAbility[] Ordnance() =>
        [
            new _Sc_bombAbility
            {
                damage = Damage(Common, 1.8f),
                forceBonus = 550,
                lifeTime = 2,
            }.As("bomb", Common, uses: 6, cooldown: 4, Sounds.EnemyFuse),
            Mines(1, Damage(Common, 1.3f)).As("mine", Common, uses: 10, cooldown: 1.5f, Sounds.MineArm),
            Mines(3, Damage(Epic, 0.2f))
                .With(m =>
                    (m.mineDotToSend, m.mineDotDamageToSend, m.mineDotTimeToSend) = (true, VenomTick, VenomTicks)
                )
                .As("venom-mines", Epic, uses: 6, cooldown: 3, Sounds.MineArm),
            Missiles(FxColor.Friendly, 9, Damage(Common, 0.45f))
                .As("skyfall", Common, uses: 5, cooldown: 6, Sounds.BarrageCall),
            Missiles(FxColor.Fire, 8, Damage(Epic, 0.25f))
                .With(m => m.aoeToSend = true)
                .As("firefall", Epic, uses: 5, cooldown: 6, Sounds.BarrageCall),
            Missiles(FxColor.Heal, 3, Damage(Legendary, 0.55f))
                .With(m => m.healToSend = true)
                .As("dewfall", Legendary, uses: 2, cooldown: 10, Sounds.BarrageCall)
                .NeverRefilled(),
            new _Sc_missileBarrageAbility
            {
                prefabToSend = Explosives.Battery,
                startDelayToSend = 0.6f,
                missileNumberToSend = 12,
                missileDelayToSend = 0.14f,
                damageToSend = Damage(Legendary, 0.01f),
                exploDamageToSend = Damage(Legendary, 0.1f),
                lifetimeToSend = 3.5f,
                speedToSend = 45,
            }.As("battery", Legendary, uses: 6, cooldown: 6, Sounds.RocketLaunch),
        ];

    private static _Sc_tacticalAbility[] Darts() =>
        [
            Fan(AbilityShots.Dart(FxColor.Friendly), 5, Damage(Common, 0.25f))
                .With(p => p.projDestroyOnProjToSend = true)
                .As("dart-fan", Common, uses: 12, cooldown: 2, Sounds.HarpoonShot),
            Fan(
                    AbilityShots.Dart(FxColor.Heal, shot => shot.bulletRotatingSpeed = SeekerTurnRate),
                    5,
                    Damage(Epic, 0.19f)
                )
                .With(p => (p.projHomingToSend, p.projSpeedToSend, p.projLifetimeToSend) = (true, 48, 2.5f))
                .As("seekers", Epic, uses: 10, cooldown: 3, Sounds.RocketLaunch),
            Fan(AbilityShots.Disc, 3, Damage(Epic, 0.16f))
                .With(p => (p.projBounceNumberToSend, p.projDestroyOnEnmToSend, p.projLifetimeToSend) = (4, false, 4))
                .As("ricochet", Epic, uses: 8, cooldown: 3, Sounds.Ricochet),
            Fan(AbilityShots.Dart(FxColor.Gold), 3, Damage(Epic, 0.32f))
                .With(p => p.projBulletOnDestroyToSend = true)
                .As("splinter", Epic, uses: 10, cooldown: 2.5f, Sounds.ShotgunHeavyShot),
            Fan(AbilityShots.Dart(FxColor.Cobalt), 3, Damage(Epic, 0.27f))
                .With(p => (p.canCurse, p.curseTime, p.curseRatio, p.canShareAfflicts) = (true, 8, 0.5f, true))
                .As("hex", Epic, uses: 8, cooldown: 4, Sounds.Curse),
            Fan(
                    AbilityShots.Dart(
                        FxColor.Poison,
                        shot =>
                            (shot.bulletCanDot, shot.bulletDotDamage, shot.bulletDotDuration) = (
                                true,
                                VenomTick,
                                VenomTicks
                            )
                    ),
                    5,
                    Damage(Epic, 0.13f)
                )
                .With(p =>
                    p.projObjToSend2 = AbilityShots.Dart(
                        FxColor.Gold,
                        shot => (shot.bulletCanStun, shot.bulletStunTime) = (true, 2)
                    )
                )
                .With(p =>
                    p.projObjToSend3 = AbilityShots.Dart(
                        FxColor.Frost,
                        shot => (shot.bulletcanFreeze, shot.bulletFreezeForce, shot.bulletFreezeTime) = (true, 1, 4)
                    )
                )
                .With(p => p.hasRandomProperties = true)
                .As("wild-darts", Epic, uses: 10, cooldown: 2.5f, Sounds.HarpoonShot),
        ];

    private static _Sc_tacticalAbility[] Throws() =>
        [
            Shot(Damage(Common, 0.3f), speed: 100, seconds: 0.7f)
                .With(p =>
                    (p.exponentialDamage, p.damageIncrease, p.sharpDamages, p.projDestroyOnEnmToSend) = (
                        true,
                        0.5f,
                        1,
                        true
                    )
                )
                .As("knife", Common, uses: 20, cooldown: 0.6f, Sounds.KnifeThrow),
            Shot(Damage(Common), speed: 110, seconds: 1)
                .With(p => (p.isJavelot, p.projCanPushbackToSend, p.projPushbackForceToSend) = (true, true, 25))
                .As("javelin", Common, uses: 10, cooldown: 2.5f, Sounds.Throw),
            Shot(Damage(Common, 0.17f), speed: 60, seconds: 0.6f)
                .With(p => p.isBoomerang = true)
                .As("boomerang", Common, uses: 5, cooldown: 3, Sounds.Boomerang),
            new _Sc_projectileAbilityShuriken
            {
                projSpeedToSend = 70,
                projMinNumberToSend = 2,
                projMaxNumberToSend = 5,
                projMinBurstToSend = 2,
                projMaxBurstToSend = 5,
                projDamageToSend = Damage(Common, 0.1f),
                projLifetimeToSend = 0.9f,
                projLifetimeGravToSend = 6,
            }.As("shuriken", Common, uses: 12, cooldown: 2, Sounds.ShurikenThrow),
            Shot(0, speed: 18, seconds: 1.5f)
                .With(p => p.isBurstOrb = true)
                .As("burst-orb", Common, uses: 8, cooldown: 4),
            Shot(0, speed: 10, seconds: 5)
                .With(p => p.isThunderOrb = true)
                .As("storm-orb", Epic, uses: 5, cooldown: 6, Sounds.ShockBurst),
            Shot(0, speed: 9, seconds: 6)
                .With(p => (p.isDeathOrb, p.projObjToSend) = (true, AbilityShots.DeathOrb))
                .As("void-orb", Legendary, uses: 5, cooldown: 7),
            new _Sc_gravityProjAbility
            {
                projectileObjToSend = AbilityShots.Ring(4, FxColor.Friendly, "moon"),
                damageToSend = Damage(Epic, 0.1f),
                lifeTimeToSend = 9,
            }.As("moons", Epic, uses: 5, cooldown: 10, Sounds.Summon),
            new _Sc_gravityProjAbility
            {
                projectileObjToSend = AbilityShots.Ring(8, FxColor.Fire, "moon-ember"),
                damageToSend = Damage(Epic, 0.05f),
                lifeTimeToSend = 8,
                explosionToSend = true,
                explosionDamage = Damage(Epic, 0.13f),
                bulletDestroyOnEnmToSend = true,
                bulletDestroyOnBulletToSend = true,
            }.As("ember-moons", Epic, uses: 5, cooldown: 9, Sounds.Summon),
        ];

    private static _Sc_tacticalAbility[] Blades() =>
        [
            new _Sc_katanaAbility
            {
                damage = Damage(Common, 0.5f),
                startUp = 0.06f,
                lifeTime = 0.12f,
                recovery = 0.02f,
            }.As("katana", Common, uses: 14, cooldown: 1.2f, Sounds.HeavySlash),
            new _Sc_bolasAbility
            {
                damage = Damage(Common, 0.3f),
                moveSpeed = 26,
                moveTime = 0.5f,
                rotSpeed = 480,
                rotTime = 2,
            }.As("bolas", Common, uses: 7, cooldown: 4, Sounds.Boomerang),
            new _Sc_TacticalDashAbility
            {
                trapDamages = Damage(Common, 0.5f),
                trapNumber = 3,
                dashTime = 0.35f,
            }.As("sapper-dash", Common, uses: 12, cooldown: 2),
            new _Sc_hammerAbility { damageToSend = Damage(Epic, 1.3f) }.As(
                "hammer",
                Epic,
                uses: 7,
                cooldown: 4,
                Sounds.PowerUp
            ),
            new _Sc_ScytheAbility
            {
                damage = Damage(Legendary, 0.2f),
                speed = 640,
                spinTime = 4,
            }.As("scythe", Legendary, uses: 6, cooldown: 6),
        ];

    private static _Sc_grenadeAbility Grenade(float damage) =>
        new()
        {
            grenadeDamageToSend = damage,
            grenadeSpeedToSend = 52,
            grenadeLifetimeToSend = 0.9f,
            grenadeBounceNumberToSend = 2,
            grenadeCanPushbackToSend = true,
            grenadePushbackForceToSend = 15,
        };

    private static _Sc_mineAbility Mines(int count, float damage) =>
        new()
        {
            mineObjToSend = Explosives.ThrownMine,
            mineNumberToSend = count,
            mineDamageToSend = damage,
        };

    private static _Sc_missileAbility Missiles(Color color, int count, float damage) =>
        new()
        {
            missileObjToSend = Explosives.Meteor(color),
            missileNumberToSend = count,
            missileMaxDistanceToSend = 22,
            delayBetweenMissilesToSend = 0.22f,
            lifeTimeToSend = Explosives.MeteorSeconds,
            explosionToSend = true,
            damageToSend = damage,
        };

    private static _Sc_projectileAbility Shot(float damage, float speed, float seconds) =>
        new()
        {
            projDamageToSend = damage,
            projSpeedToSend = speed,
            projLifetimeToSend = seconds,
            projDestroyOnWallToSend = true,
        };

    private static _Sc_projectileAbility Fan(Template shot, int count, float damage) =>
        Shot(damage, speed: 70, seconds: 0.9f)
            .With(p => (p.projObjToSend, p.projNumberToSend, p.projDestroyOnEnmToSend) = (shot, count, true));
}
