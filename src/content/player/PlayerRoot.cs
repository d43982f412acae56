namespace Korvan.Content;

/// <summary>The player without its bodies, and the spawner that puts it into the biome scene.</summary>
public static class PlayerRoot
{
    /// <summary>How far the pilot's feet are below the player's position, which is where shots fly.</summary>
    public const float Ground = 2.6f;

    private const float DashTime = 0.26f;
    private const int OrbitAnchors = 8;
    private const float OrbitRadius = 12;
    private const float CatchRadius = 2.5f;

    public static readonly Template Template = new(ObjectNames.Player1, Build);

    public static void AddTo(Entity scene)
    {
        scene
            .AddChild("Playing players")
            .Add(
                new PlayingPlayers
                {
                    playerPrefab = Template,
                    characterPrefabs = [PilotBody.Template, null, null, .. Korvans.All.Select(KorvanBody.Of)],
                }
            );
        Crosshair.AddTo(scene);
    }

    private static void Build(Entity root)
    {
        var feet = root.AddChild("Feet", new(0, -Ground));
        var lightning = root.AddChild("Lightning");
        root.Tag = Tags.Player;
        root.AddChild("Light").Add(new Light { Color = Color.Hex(0x2c3a40), Radius = 22 });
        AddCenter(root.Ensure(PlayerLayout.Center, "Center"));

        root.Add(new Body { Mass = Balance.Motion.Mass, Damping = Balance.Motion.Damping });
        root.Add(new SoundSource { Group = MixerGroups.Effects });
        root.Add<Sc_Cerveau>();
        root.Add(MoneyTexts.Display());
        root.Add(Walking(feet));
        root.Add(Dashing());
        root.Add(Switching(lightning));
        root.Add(
            new _Sc_playerAnimState
            {
                hitTime = 0.14f,
                changeGunSortingOrder = false,
                spawnSound = Sounds.PilotSpawn,
                winSound = Sounds.Victory,
            }
        );
        root.Add(new _Sc_PlayerHitFeedback { chromaticAberrationTime = 0.07f, timeHitStopPlayer = 0.07f });
        root.Add(new _Sc_DeathCount { currentCharaAlive = 1 });
        root.Add(new _Sc_SwitchAoe { aoePrefab = PlayerBursts.Area });
        root.Add<_Sc_PotentialLaserTargets>();
        root.Add(new _Sc_potentialChainTarget { maxDistance = Balance.Combat.ChainReach });
        root.AddProgression();
        root.Add<Sc_ChipSlots>();
        root.Add<_Sc_pucesBrands>();
        root.Add<_Sc_EndGameTrigger>();
        root.Add<_Sc_openDoor>();
        root.Add<_Sc_dialogueTrigger>();
        root.Add<_Sc_progressionData>();
    }

    private static void AddCenter(Entity center)
    {
        center.Root.Ensure(PlayerLayout.ChasePoint, "Chase point");
        PlayerBursts.AsDistortion(center.Root.Ensure(PlayerLayout.BurstEffect, "Distortion"));
        center.Root.Ensure(PlayerLayout.OrbitHolder, "Orbit").AddCageOrbit(OrbitRadius, OrbitAnchors);
        center.Root.Ensure(PlayerLayout.GravityShurikenHolder, "Shuriken orbit");
        center
            .AddChild("Trap sensor")
            .AsZone(radius: 1, Layers.PlayerTrap, Tags.PlayerTrap)
            .Add<_Sc_interactEndTrapTrigger>();
        center.AddChild("Boomerang catch").AsCircle(CatchRadius, Tags.PlayerBoomerang);
    }

    private static Sc_Movements Walking(Entity feet) =>
        new()
        {
            footStepAnchor = feet,
            fxRate = 0.21f,
            a015FxRateMin = 0.11f,
            a015FxRateMax = 0.16f,
            stepSound = Sounds.PilotStep,
            stepSoundRate = 0.21f,
            a015SoundRateMin = 0.17f,
            a015SoundRateMax = 0.19f,
        };

    private static Sc_Dash Dashing() =>
        new()
        {
            // The curve is read at twice the time. It starts at full speed and eases out to about a walk.
            dashTime = DashTime,
            dashSpeedCurve = Curve.Linear((0, 1), (0.8f * DashTime, 0.9f), (2 * DashTime, 0.15f)),
            dashSpeed = Balance.Motion.DashSpeed,
            invulTime = DashTime,
            // Or the first dash in each biome could not be doubled.
            cooldownOver = true,
            fxRate = 0.03f,
            dashRemananceTime = 0.6f,
            dashSound = Sounds.PilotDash,
            A031Stats = new()
            {
                damage = 45,
                speed = 90,
                lifeTime = 0.8f,
                sizeMultiplier = 2.5f,
                canHitEnmSource = true,
            },
            contactCollRadius = PilotBody.ContactRadius,
        };

    private static Sc_Switch Switching(Entity lightning) =>
        new()
        {
            spawnpointLightning = lightning,
            firstRobotDial = PilotLines.Boarded,
            endRobotDial = PilotLines.ThrownOut,
            switchSound = Sounds.KorvanEnter,
            delayBurstEffect = 0.03f,
            slowMotionTime = 0.4f,
            slowMotionIntensity = 0.35f,
            slowMotionDelay = 0.08f,
            shakeDuration = 0.3f,
            intensity = 2.5f,
            shakeVibrato = 40,
            shakeRandomness = 90,
        };
}
