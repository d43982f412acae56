using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>Vored's fight: an attack and a dash in turn, from six attacks in his armour and from five without it.</summary>
internal sealed class VoredFight(Brain brain)
{
    public const float WindUpSeconds = 0.7f;
    public const float RecoverSeconds = 0.6f;

    private const int Armoured = 1,
        Unbound = 2;
    private const float DashLength = 22;
    private const float DashSpeed = 62;
    private const float DashWarning = 0.55f;
    private static readonly float[] DashAngles = [0, 35, 145, 180, 215, 325];

    private readonly _Sc_DedavuRandomLasers salvo = brain.Body.Marker.AddChild("Salvo").AsLaserSalvo(beams: 9);
    private readonly Entity shadow = brain
        .Body.Marker.AddChild("Spirit's shadow")
        .Off()
        .Shadow(19, brain.Body.Look.Ground);
    private readonly Entity core = brain
        .Body.Marker.AddChild("Core", new Vector2(0, 2))
        .Off()
        .Glow(FxColor.Hostile, 12)
        .Lightning(FxColor.Hostile, 8, EffectRecipes.Forever);

    private EnemyBody Body => brain.Body;
    private Node IsUnbound => Check(owner => owner.Require<_Sc_dharuAnimState>().currentPhase == Unbound);

    public Node Tree()
    {
        brain.OnDeath(Disarm());
        var fight = Selector(
            brain.OnceBelow(Vored.SecondPhaseHealth, "unbinding", Unbinding()),
            Sequence(IsUnbound, UnboundAttack(), Dash(Unbound), Delay(0.2f)),
            Sequence(ArmouredAttack(), Dash(Armoured), Delay(0.5f))
        );
        return brain.BossFight(Entrance(), fight, Death());
    }

    private static Node State(string state, int phase) =>
        new BDT_SetDharuState { stateValue = _Sc_dharuAnimState.NumberInPhase(state, phase) };

    /// <summary>Winds up, holds the attack's pose through the steps, and recovers.</summary>
    private static Node Attack(int number, int phase, string pose, params Node[] steps)
    {
        Node Stage(string stage) => State($"ATK0{number}P{phase} {stage}", phase);
        return Sequence([
            Stage("startup"),
            Sound(Sounds.EnemyGrowl),
            Delay(WindUpSeconds),
            Stage(pose),
            .. steps,
            Stage("recover"),
            Delay(RecoverSeconds),
            State("idle", phase),
        ]);
    }

    private static Node Shatter(Entity body) => Do(() => body.Require<Rig>().Play(Vored.Burst));

    private Node Entrance() =>
        Sequence(
            new _Sc_SetSarcophage { bossId = (int)BossId.Vored },
            Sound(Sounds.EnemySummon),
            Delay(VoredPools.SummonSeconds - 0.6f),
            State("spawn", Armoured),
            new BDT_ChangeHitScale { newVectorScale = BossParts.Flinch },
            brain.Reveal(),
            Delay(1.1f),
            Sound(Sounds.VoredWarCry),
            Shake(2),
            Delay(1.2f),
            State("idle", Armoured)
        );

    private Node ArmouredAttack() =>
        OneOf(
            ("espadon", Attack(1, Armoured, "idle", Espadon(Armoured))),
            ("sword", Attack(2, Armoured, "idle", Sword(Armoured), Delay(1.6f), Fan())),
            ("hammer", Attack(3, Armoured, "idle", Hammer(Armoured), Delay(2))),
            (
                "lasers",
                Attack(
                    4,
                    Armoured,
                    "active",
                    Lasers(State("ATK04P1 loop", Armoured)),
                    State("ATK04P1 idle", Armoured),
                    Delay(0.2f)
                )
            ),
            ("bellows", Attack(5, Armoured, "active", Bellows())),
            ("rain", Attack(6, Armoured, "idle", new BDT_LaunchWeaponDrop(), Delay(1), Fan(), Delay(1.4f)))
        );

    private Node UnboundAttack() =>
        OneOf(
            ("twin espadon", Attack(1, Unbound, "active", Espadon(Unbound))),
            ("fists", Attack(2, Unbound, "active", Hammer(Unbound), Delay(1.7f), Sword(Unbound), Delay(1.6f))),
            ("hand lasers", Attack(3, Unbound, "active", HandLasers(), new BDT_CreatpsymRemains())),
            ("salvo", Attack(4, Unbound, "active", Repeat(2, Sound(Sounds.LaserCharge), Salvo(salvo)))),
            ("firestorm", Attack(5, Unbound, "active", new BDT_LaunchWeaponDrop(), Lasers(Succeed())))
        );

    private Node Fan() => Sequence(brain.Tell(0.6f), brain.Fire(Vored.FanGun));

    private Node Espadon(int phase) =>
        Sequence(
            new BDT_VoredLaunchEspadon
            {
                launchEspadon = true,
                espadonSpawnPoint = Body.Marker,
                isPhase2 = phase == Unbound,
            },
            Delay(VoredWeapons.EspadonWarning + VoredWeapons.EspadonSeconds)
        );

    private Node Sword(int phase)
    {
        var spot = Body.Marker.AddChild("Sword's spot");
        return Sequence(
            brain.HasTarget(),
            Do(() => spot.Position = brain.Target.Value!.Position),
            Sound(Sounds.BladeSummon),
            new BDT_VoredLaunchEspadon
            {
                launchSword = true,
                swordSpawnPoint = spot,
                target = brain.Target,
                isPhase2 = phase == Unbound,
            }
        );
    }

    private Node Hammer(int phase) =>
        Sequence(
            Sound(Sounds.BladeSummon),
            new BDT_VoredLaunchEspadon
            {
                launchHammer = true,
                target = brain.Target,
                isPhase2 = phase == Unbound,
            }
        );

    private Node Lasers(Node sweeping) =>
        Finally(
            () => core.Active = false,
            new BDT_VoredLaunchLasers { spawnPoint = Body.Marker, core = core },
            Sound(Sounds.LaserCharge),
            Delay(VoredBeams.Warning),
            sweeping,
            Sound(Sounds.LaserBeam),
            Shake(1),
            Delay(VoredBeams.SweepSeconds + VoredBeams.Linger)
        );

    private Node HandLasers() =>
        Sequence(
            new BDT_LaserHands { laserHand = VoredBeams.AddHands(Body.Marker) },
            Sound(Sounds.BossHandMove),
            Sound(Sounds.LaserCharge),
            Delay(VoredBeams.Warning),
            Sound(Sounds.LaserBeam),
            Shake(1),
            Delay(VoredBeams.SlideSeconds)
        );

    // The five streams start with a flash, and then go without: so many would hide the shots.
    private Node Bellows() =>
        Finally(
            () => Body.Root[EnemyLayout.Sockets].Require<_Sc_rotateObjectBetweenAngles>().StopRotate(),
            new _BDT_activateGunAngleRotation { activate = true },
            Parallel(
                brain.Fire(Vored.SwayGun),
                Sequence(Delay(0.3f), State("ATK05P1 loop", Armoured), new BDT_SetUseMuzzle { gunToUse = Body.Root })
            ),
            new BDT_SetUseMuzzle { gunToUse = Body.Root, useMuzzle = true },
            new _BDT_activateGunAngleRotation(),
            new BDT_CreatpsymRemains()
        );

    private Node Dash(int phase)
    {
        var pivot = Body.Marker.AddChild("Dash");
        var lane = pivot.AddChild("Lane", new Vector2(4, 0)).Off().WarningLane(DashLength + 2, 12, DashWarning);
        var dust = pivot.AddChild("Dust").Off().SpeedLines(FxColor.Fire, 20).Wake(FxColor.Smoke, 7);
        Shared<bool> goesRight = false;
        var pick = new BDT_VoredDash
        {
            pathsTable =
            [
                .. DashAngles
                    .Select(angle => EnemyBody.AddSpoke(Body.Marker, angle, DashLength))
                    .Select(end => new DashPathTask.paths(end.Parent!, end)),
            ],
            distance = DashLength,
            ldLayer = Masks.Walls | LayerMask.Of(Layers.BossPen),
            target = brain.Target,
            dustSpawnPoint = pivot,
            finaldestination = brain.Spot,
            goesRight = goesRight,
        };

        // The figure is mirrored when he faces left, so "right" is the way that he faces.
        Shared<bool> facesRight = false;
        var goesForward = Sequence(
            new BDT_GetDirectionBetweenTwoObjects
            {
                origin = Body.Aim,
                target = Body.Aim.AddChild("Gaze", Vector2.UnitX),
                directionBool = facesRight,
            },
            Check(() => goesRight.Value == facesRight.Value)
        );
        return Succeed(
            pick,
            Showing(lane, Delay(DashWarning)),
            Selector(Sequence(goesForward, State("dashDroite", phase)), State("dashGauche", phase)),
            Sound(Sounds.KorvanDash),
            Showing(dust, Nodes.Dash(brain.Spot, DashSpeed, 0.5f, timeout: 0.6f)),
            State("idle", phase)
        );
    }

    private Node Disarm() => new BDT_VoredDeathReset { dedavuRandomLasers = salvo };

    private Node Unbinding() =>
        Sequence(
            Disarm(),
            State("phase 2", Armoured),
            Sound(Sounds.BossPhase),
            brain.Omen(VoredPools.Unbinding, Body.Marker),
            Delay(VoredPools.UnbindingSeconds),
            ShedArmour(),
            Sound(Sounds.VoredWarCry),
            Shake(4),
            new BDT_CreatpsymRemains { minRemain = 3 },
            Delay(1.6f),
            State("idle", Unbound)
        );

    private Node ShedArmour() =>
        Sequence(
            Shatter(Body.Skeleton),
            Delay(Vored.SwellSeconds),
            // The plates fly off behind the spirit, which gives more under a hit than they did.
            new BDT_SetDharuState { changePhase = true, stateValue = Unbound },
            new BDT_SetSortingLayer { skeletonAnimationScript = Body.Rig, order = -1 },
            new BDT_ChangeHitScale { newVectorScale = new(1.05f, 0.95f) },
            Sound(Sounds.MetalDeath),
            new BDT_SetActive { objectToActivate = shadow, active = true }
        );

    private Node Death() =>
        Sequence(
            Selector(IsUnbound, ShedArmour()),
            State("death", Unbound),
            Delay(_Sc_DharuDeathEffects.JoltSeconds),
            Shatter(Body.Skeleton[0]),
            Sound(Sounds.ExplosionLarge),
            new BDT_SetActiveList { objectToSets = [shadow, core], activate = false }
        );
}
