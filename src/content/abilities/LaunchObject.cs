/*
 * Builds the part of the pilot that uses abilities: a child named Abilities holds the launch
 * components, and a launcher on the pilot itself is given that child. AddAbilities is the entry
 * point and passes the child to four helpers, which add the components and the empty points from
 * which their objects start. Points under that child turn with the gun through KeptAngle, while
 * the covering gun has a fan on its own entity. The pilot needs its gun child and its health
 * component before this runs, as both are read during the build.
 */
namespace Korvan.Content;

/// <summary>The pilot's launcher, and the launch object that carries every kind of ability. That turns with the gun.</summary>
public static class LaunchObject
{
    /// <summary>
    /// Degrees between neighbouring fan points, so the five of them stand at 0, 11, -11, 22 and -22
    /// and span 44 degrees.
    /// </summary>
    private const float FanAngle = 11;

    /// <summary>Within the pilot's own circle, so that nothing thrown starts inside a wall.</summary>
    private const float Muzzle = Balance.Pilot.HitRadius - 0.1f;

    /// <summary>Appends its children, so it comes after those with fixed places.</summary>
    public static void AddAbilities(this Entity pilot)
    {
        AddCoveringGun(pilot.Ensure(PilotLayout.A041Gun, "Covering gun"));
        var launch = pilot.AddChild("Abilities");
        launch.Add(new KeptAngle { Leader = pilot[BodyLayout.Gun] });
        AddInstant(launch, pilot);
        AddThrown(launch, FanOn(launch));
        AddMelee(launch, pilot);
        AddPlanted(launch);
        pilot.Add(new _Sc_tacticalAbilityLauncher { gunWitchScript = launch, ctAvailableSound = Sounds.AbilityReady });
    }

    private static void AddInstant(Entity launch, Entity pilot)
    {
        launch.Add<_Sc_detonateurLaunch>();
        launch.Add(new _Sc_epidemieLaunch { epidemieSound = Sounds.Epidemic });
        launch.Add<_Sc_foudreLaunch>();
        launch.Add(new _Sc_healLaunch { _sc_piloteHealth = pilot.Require<_Sc_piloteHealth>() });
        launch.Add<_Sc_lockpickLaunch>();
        launch.Add<_Sc_otherLaunch>();
        launch.Add<_Sc_resurectionLaunch>();
        launch.Add<_Sc_reversePortatifLaunch>();
        launch.Add(
            new _Sc_shockwaveLaunch
            {
                critChance = Balance.Weapons.CritChance,
                critBoost = Balance.Weapons.CritBonus,
                waveEffect = Strikes.GongWave,
            }
        );
    }

    private static void AddThrown(Entity launch, Fan fan)
    {
        launch.Add(
            new _Sc_projectileLaunch
            {
                fan = fan,
                knifeSpawnPoint = launch.Ahead("Knife", 4),
                deathOrbSpawnPoint = launch.Ahead("Orb", Muzzle),
                emptyObject = AbilityShots.BoomerangMark,
                deathOrbSound = Sounds.BlackHole,
                javelotSound = Sounds.HeavySlash,
                burstOrbSound1 = Sounds.KorvanPlasma,
                burstOrbSound2 = Sounds.ImpulseCharge,
            }
        );
        launch.Add(new _Sc_projectileShurikenLaunch { fan = fan });
        launch.Add<_Sc_gravityProjLaunch>();
        launch.Add<_Sc_missileLaunch>();
        launch.Add<_Sc_missileBarrageLaunch>();
        launch.Add(new _Sc_grenadeLaunch { fan = fan });
        launch.Add(new _Sc_BombLaunch { bombSpawnPoint = launch.Ahead("Bomb", 3.5f) });
        launch.Add(new _Sc_mineLaunch { fan = fan });
    }

    private static void AddMelee(Entity launch, Entity pilot)
    {
        launch.Add(
            new _Sc_hammerLaunch
            {
                spawnpoint = launch.Ahead("Hammer", 10),
                marteauLaunchSound = Sounds.HammerSwing,
                marteauStompSound = Sounds.HammerImpact,
            }
        );
        launch.Add(new _Sc_KatanaLaunch { katanaSpawnPoint = launch.Ahead("Katana", 1) });
        launch.Add(new _Sc_bolasLaunch { bolasSpawnPoint = launch.Ahead("Bolas", 2) });
        // The scythe point and the dash box hang from the pilot, outside the launch object, so
        // KeptAngle does not turn them with the gun.
        launch.Add(new _Sc_ScytheLaunch { scytheSpawnPoint = pilot.AddChild("Scythe point") });
        launch.Add(new _Sc_TacticalDashLaunch { tacDashObj = Melee.AsDashBox(pilot.AddHidden("Tactical dash")) });
    }

    private static void AddPlanted(Entity launch)
    {
        // One point serves the turret, the totem and the tesla pylon, so moving it moves where
        // those three start. The totem may then be shifted further by its SetAside.
        var beside = launch.Ahead("Beside", 3);
        launch.Add<_Sc_leurreLaunch>();
        launch.Add(new _Sc_tourelleLaunch { tourelleSpawnPoint = beside });
        launch.Add(new _Sc_minikazeLaunch { canPushback = true, pushbackForce = 12 });
        launch.Add(new _Sc_TotemLaunch { totemSpawnPoint = beside });
        launch.Add(new _Sc_arcTeslaLaunch { teslaSpawnPoint = beside });
        launch.Add<_Sc_blackHoleLaunch>();
        launch.Add<_Sc_impulsionLaunch>();
        launch.Add<_Sc_slowZoneLaunch>();
        launch.Add<_Sc_shieldLaunch>();
        launch.Add<_Sc_psymExtractorLaunch>();
        launch.Add(new _Sc_stalactiteLaunch { spawnpoint = launch.Ahead("Rain", 18) });
        launch.Add(new _Sc_torpedoLauncher { spawnPoint = launch.Ahead("Strike", 18) });
    }

    private static void AddCoveringGun(Entity gun)
    {
        // Five muzzles are built but a volley of three is taken. Places 0, 1 and 2 of it fill the
        // middle, upper and lower slots, so the order that Volley gives decides which barrel is
        // which.
        var fan = FanOn(gun).Volley(3);
        var pace = Balance.Weapons.PilotSecondary;
        gun.Add(
            new _Sc_LdoAllyShoot
            {
                spawnPoint = fan[0],
                spawnPointUp = fan[1],
                spawnPointDown = fan[2],
                bulletNumber = pace.Shots,
                damage = pace.Damage,
                speed = pace.Speed,
                lifetime = pace.Lifetime,
                sizeMultiplier = 1.3f,
                destroyOnEnemy = true,
            }
        );
    }

    /// <summary>
    /// The distance is along the launch object's own x axis, so the point swings round as that
    /// turns: with it at 90 degrees, the Hammer point at 10 lies 10 straight above.
    /// </summary>
    private static Entity Ahead(this Entity launch, string name, float distance) =>
        launch.AddChild(name, new(distance, 0));

    private static Fan FanOn(Entity launch)
    {
        return new(Point(0), Point(1), Point(-1), Point(2), Point(-2));

        Entity Point(int place)
        {
            // Position and angle come from the same number, so a point faces straight out from the
            // centre: place 2 sits at 22 degrees on a circle of radius Muzzle and is itself turned
            // by 22.
            var point = launch.AddChild("Fan point", Maths.Direction(place * FanAngle) * Muzzle);
            point.LocalAngle = place * FanAngle;
            return point;
        }
    }
}
