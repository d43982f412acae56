using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The first body: she calls her handmaids, rains stars, and cuts.
public sealed partial class VirivavoFight
{
    private const float CutWarning = 0.6f;
    private const int SkinsOfCharge = 3;

    private Node RegentAttacks(_Sc_VirivAvoCleavers cleavers) =>
        OneOf(
            ("handmaids", Handmaids()),
            ("rockets", Rockets()),
            ("cleavers", Cleave(cleavers)),
            ("spread", Spread()),
            ("charge", Charge())
        );

    private Node Handmaids() =>
        Sequence(
            new BDT_CallMinions { isCheck = true },
            Hold(Regent, "invocStartup", WindUp),
            Sound(Sounds.EnemySummon),
            new BDT_CallMinions(),
            Hold(Regent, "invocLoop", 1.5f),
            Roam(Regent),
            Hold(Regent, "invocStartup", WindUp),
            Sound(Sounds.ShockBurst),
            new BDT_CallMinions { createLinks = true },
            Hold(Regent, "invocFrappe", 0.6f),
            Hold(Regent, "invocRecover", Recovery)
        );

    private Node Rockets()
    {
        Node Flash(float side) => Effect(VirivavoPools.Launch, body.Marker.AddChild("Pipes", new(7.5f * side, 10)));
        var volley = Sequence(
            Flash(-1),
            Flash(1),
            Sound(Sounds.RocketLaunch),
            new BDT_SpawnEnemyHitbox { objectToSpawn = VirivavoPools.Starfall, target = brain.Target },
            new BDT_CallRockets
            {
                target = brain.Target,
                rocketNumber = 4,
                delayRockets = 0.12f,
                addSound = true,
            },
            Delay(0.7f)
        );
        return Sequence(
            Hold(Regent, "rocketStartup", WindUp),
            State(Regent, "rocketLoop"),
            Repeat(4, volley),
            Hold(Regent, "rocketRecover", Recovery)
        );
    }

    private Node Cleave(_Sc_VirivAvoCleavers cleavers)
    {
        float beat = cleavers.delayBetweenSlash;
        void Sheathe()
        {
            cleavers.StopAll();
            brain.Follows.Value = true;
            foreach (
                var box in (ReadOnlySpan<_Sc_EnemyAttackHitBox>)
                    [cleavers.cleaverHitboxLeft, cleavers.cleaverHitboxRight]
            )
            {
                box.StopAll();
                box.Require<Collider>().Enabled = box.debugStartUp!.Active = false;
            }
        }

        return Finally(
            Sheathe,
            Sound(Sounds.BladeSummon),
            Hold(Regent, "slashStartup", Recovery),
            State(Regent, "slashLoop01"),
            brain.PickSpotNearTarget(distance: 18),
            brain.LeapToSpot(0.6f),
            Set(brain.Follows, false),
            new BDT_VirivavoCleaver { cleavers = cleavers },
            Hold(Regent, "slashStartup", CutWarning),
            Hold(Regent, "slashFrappe", beat),
            Hold(Regent, "slashLoop2", beat),
            Hold(Regent, "slashLoop3", beat * cleavers.strikesAmount),
            Hold(Regent, "slashRecover", Recovery)
        );
    }

    // Two wheels that turn against each other weave a net with wide meshes.
    private Node Spread()
    {
        int Wheel(float spin, float turn)
        {
            var hub = body.Marker.AddChild("Wheel");
            hub.Add(new _Sc_RotateParticles { speed = spin });
            var gun = body.Root.AddLooseGun(
                Volley.Ring(19, turn) with
                {
                    Bursts = 8,
                    BurstDelay = 0.36f,
                },
                hub,
                body.Reach
            );
            gun.attackID = body.Guns.Count;
            body.Guns.Add(gun);
            return gun.attackID;
        }

        return Sequence(
            Announce(Regent, "spreadStartup"),
            State(Regent, "spreadLoop"),
            brain.Fire(Wheel(spin: 32, turn: 0), Wheel(spin: -32, turn: 36)),
            Hold(Regent, "spreadRecover", 2 * Recovery)
        );
    }

    private Node Charge() =>
        Sequence(
            Hold(Regent, "chargeStartup", WindUp),
            State(Regent, "chargeLoop"),
            Succeed(Check(() => Driver.chargeCount < SkinsOfCharge), new BDT_VirivavoChangeSkin()),
            Constellation(VirivavoPools.SnakeShuriken),
            Hold(Regent, "chargeRecover", Recovery)
        );

    /// <summary>Hangs stars around her, and throws them one by one.</summary>
    private Node Constellation(string pool)
    {
        var stars = body.Root.Require<_Sc_VirivavoShurikenSpawn>();
        return Sequence(
            Do(() => stars.ShurikenName = pool),
            Sound(Sounds.BladeSummon),
            new BDT_CallShurikens(),
            UntilSuccess(Check(() => stars.canSummon)),
            Delay(0.3f),
            new BDT_CallShurikens { shoot = true, target = brain.Target },
            Repeat(stars.maxShurikens, Sound(Sounds.ShurikenThrow), Delay(stars.delayShurikenShoot)),
            Delay(Recovery)
        );
    }

    private _Sc_VirivavoShurikenSpawn AddShurikens() =>
        body.Root.Add(
            new _Sc_VirivavoShurikenSpawn
            {
                ShurikenName = VirivavoPools.Shuriken,
                shurikenStats = new()
                {
                    speed = 40,
                    lifeTime = 1,
                    damage = Balance.Enemies.ShotDamage,
                },
                maxShurikens = 4,
                fixedPlcaments =
                [
                    .. ((Vector2[])[new(-17, 6), new(17, 6), new(-14, -5), new(14, -5)]).Select(place =>
                        body.Marker.AddChild("Star", place)
                    ),
                ],
            }
        );

    private _Sc_VirivAvoCleavers AddCleavers()
    {
        _Sc_EnemyAttackHitBox Ground(float side)
        {
            var area = body.Aim.AddChild("Cut", new(17, 7 * side));
            area.Layer = Layers.EnemyAttack;
            area.Add<HurtsKorvan>();

            // It turns with the aim while its mark does not, so it must fit within the mark's height.
            float radius = VirivavoPools.CutSize * EffectRecipes.FloorSquash / 2 - 1;
            area.Add(
                new CircleCollider
                {
                    Radius = radius,
                    IsTrigger = true,
                    Enabled = false,
                }
            );
            return area.Add(
                new _Sc_EnemyAttackHitBox
                {
                    debugStartUp = area.AddChild("Warning").Off().WarningZone(VirivavoPools.CutSize, CutWarning),
                    startUp = CutWarning,
                    lifeTime = 0.1f,
                    isPooled = false,
                    fx = VirivavoPools.Cut,
                    attkSound = Sounds.BladeStrike,
                    shakeInterval = 0,
                    shakeDuration = 0.15f,
                }
            );
        }

        var hands = body.Root[EnemyLayout.VirivavoAura].AddChild("Cleavers").Off();
        hands.AddRig(CleaverLook()).Offset = body.Feet;
        hands.Require<Rig>().Renderer.SortingOrder = 1;
        hands.Animated(Controllers.FollowBools("idle", "leftCut", "rightCut", "doubleCut"));
        return hands.Add(
            new _Sc_VirivAvoCleavers
            {
                strikesAmount = 2,
                delayShoot = CutWarning,
                backToIdleDelay = 0.8f,
                delayBetweenSlash = 0.95f,
                cleaverHitboxLeft = Ground(1),
                cleaverHitboxRight = Ground(-1),
                enmSource = body.Health,
                _attk = body.AddGun(Blade(1, leavesSlash: false)),
            }
        );
    }

    private static Volley Blade(int blades, bool leavesSlash) =>
        new(blades, 50, 40)
        {
            Range = leavesSlash ? 46 : 110,
            Sound = Sounds.HeavySlash,
            Tune = gun => (gun.isMaghBlade, gun.hasMaghBladeAoe) = (true, leavesSlash),
        };

    private static RigData CleaverLook()
    {
        const float Seconds = 0.8f;
        const float Hit = CutWarning / Seconds;
        static RigClip Chop(RigClip clip, string hand, float side) =>
            clip.Turn(hand, (0, 0), (Hit - 0.12f, -45 * side), (Hit, 115 * side), (1, 60 * side))
                .Shift(hand, (0, 0, 0), (Hit - 0.12f, 3 * side, 6), (Hit, -3 * side, -4), (1, 0, -2));

        RigClip Cut(string name) => new(name, Move.Still, Seconds) { Loop = false };
        return new RigData("creatures/virivavo-cleavers", Motion.Hovering)
            .Clip(Chop(Cut("leftCut"), "hand-left", 1))
            .Clip(Chop(Cut("rightCut"), "hand-right", -1))
            .Clip(Chop(Chop(Cut("doubleCut"), "hand-left", 1), "hand-right", -1));
    }
}
