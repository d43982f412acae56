/*
 * Registers a mini-boss with his room, his eruption effects and the pillars that can stun him.
 * Boss() describes his body, poses and guns, and hands the behaviour to Fight, which picks guns by
 * index and poses by name. The room registration puts an anchor on every marked place, and each
 * anchor carries the Pillar template that BuildPillar assembles. Layers, tags, gun order and clip
 * names tie these pieces together, so change them on both sides.
 */
using static Korvan.Content.Balance.Enemies;

namespace Korvan.Content;

/// <summary>A furnace bull on a bladed top, who guards a side room of the foundry. His own pillars can stun him.</summary>
public sealed partial class Intios : IEnemyTable, IRoomTable, IPoolTable
{
    public const string Map = "foundry/miniboss";
    private const string Name = "intios";
    /// <summary>
    /// Fight.Erupt places the effect by this name, so the registration below and the attack must
    /// share it.
    /// </summary>
    private const string Eruption = "intiosEruption";
    private const string EruptionBurst = "intiosEruptionBurst";
    private const float EruptionSize = 14;
    private const float PillarHealth = 120;

    // His guns, in the order in which they are added.
    private const int Roar = 0,
        Shrapnel = 1,
        Blades = 2;

    /// <summary>
    /// One template serves every anchor.
    /// </summary>
    private static readonly Template Pillar = new("Pillar", BuildPillar);

    public IEnumerable<Enemy> Kinds => [Boss()];

    public void Register(RoomCatalog rooms) =>
        rooms.Furnish(
            Map,
            room =>
            {
                room.AddBoss(Name);
                // One anchor is made for each marked place in the plan, so the map decides how
                // many pillars there can be; with no marks there are none.
                foreach (var place in room.Plan[Marker.Anchor])
                {
                    var anchor = room.Entity.AddChild("Pillar anchor", place);
                    anchor.Tag = Tags.TourellePhase1;
                    anchor.Add(new _Sc_anchorInstantiateIntiosTourelle { tourelleToSpawn = Pillar });
                }
            }
        );

    public void Register(PoolCatalog pools)
    {
        var eruption = EnemyPools.Strike("Eruption", EruptionSize, 1, EruptionBurst, Sounds.LavaErupt);
        // Screen shake is off for the single eruption because up to 19 start together, and
        // Fight.Wave() already shakes once for each ring. Its three rings ask for at most 5 + 12 +
        // 19 = 36, which the 40 prefilled ones cover.
        pools.Effect(
            Eruption,
            eruption.With(box => box.Require<_Sc_EnemyAttackHitBox>().hasScreenShake = false),
            prefill: 40
        );
        // The 36 bursts match the most eruptions that one full wave can place.
        pools.Effect(
            EruptionBurst,
            fx => fx.Pillar(FxColor.Fire, 7).Explosion(FxColor.Fire, EruptionSize * 0.8f),
            prefill: 36
        );
    }

    /// <summary>
    /// The moves passed to Driven have no names, so their order alone says which state gets which;
    /// insert or remove one only together with its state. The Gun calls must likewise keep the
    /// order of Roar, Shrapnel and Blades, since Fight fires by those indexes. The first gun's nine
    /// bursts take 8 * 0.24 = 1.92 s from first to last.
    /// </summary>
    private static Enemy Boss() =>
        Enemy
            .Walker(Name, Balance.Bosses.IntiosHealth, 17)
            .Rig(15, 21, Motion.Hovering, scale: 0.92f, sheet: "creatures/boss-intios")
            .Timing(0.8f)
            .MadeOf(Substance.Metal)
            .AsMiniBoss(BossId.Intios)
            .Driven<_Sc_intiosAnimState, BDT_SetIntiosAnimState>(
                Move.Spawn,
                Move.Idle,
                Move.WindUp,
                Move.WindUp,
                Move.WindUp,
                Move.WindUp,
                Move.Slam,
                Move.Idle,
                Move.Dash,
                Move.Cast,
                Move.Slam,
                Move.Recover,
                Move.Recover,
                Move.Recover,
                Move.Recover,
                Move.Shake,
                Move.Stun
            )
            .Gun(
                new(3, 26, 28)
                {
                    Bursts = 9,
                    BurstDelay = 0.24f,
                    Scatter = 7,
                    Sound = Sounds.EnemySpreadShot,
                }
            )
            .Gun(new(5, 34, SlowShotSpeed) { Turn = 180, Sound = null })
            .Gun(new(3, 120, SlowShotSpeed) { Sound = Sounds.EnemySwing })
            .With(body =>
            {
                body.Root.Add(new _Sc_AttkEnmStartUp { delay = 0.7f });
                // The spin is drawn flat: the width goes from 1 through 0 to -1 and back every
                // 0.28 s, while the fists stay turned out by 50 degrees. The clip's name must
                // equal the one that Fight.Spin() drives.
                body.Rig.Data!.Clip(
                    new RigClip("attackloopbeyblade", Move.Still, 0.28f) { Loop = true }
                        .Scale(RigClip.Whole, (0, 1, 1), (0.5f, -1, 1), (1, 1, 1))
                        .Turn("fist-left", (0, -50), (1, -50))
                        .Turn("fist-right", (0, 50), (1, 50))
                );
            })
            .WholeTree(brain => new Fight(brain).Tree());

    /// <summary>
    /// Assembles a pillar with its figure, health, sensor and six guns. The origin lies 3 units
    /// above its foot, which is why the figure and the dust are lowered by 3.
    /// </summary>
    private static void BuildPillar(Entity root)
    {
        var figure = root.Ensure(EnemyLayout.Skeleton, "Figure");
        figure.LocalPosition = new(0, -3);
        figure
            .Shadow(9)
            .AddRig(
                new RigData("creatures/intios-pillar", Motion.Grounded)
                    .Clip("spawn", Move.Spawn, 0.45f)
                    .Clip("death", Move.Death, 0.33f)
            );
        figure.Animated(Controllers.FollowBools("spawn", "idle", "death"));
        root.Ensure(EnemyLayout.HurtBox, "Hurt box")
            .AsZone(Rect.Around(new(0, 2), new(5, 10)), Layers.EnemyTrigger, Tags.Enemy);
        var bar = root.Ensure(PropLayout.HealthBar, "Health bar").Off();
        var numbers = root.Ensure(PropLayout.DamageNumbers, "Damage numbers");
        bar.LocalPosition = numbers.LocalPosition = new(0, 10);
        bar.AsHealthBar();
        numbers.AsDamageNumbers();
        // The charge finds pillars through this zone: ChargePoint looks on Layers.Prop for
        // Tags.IntiosTurret. With another layer or tag here, hitsPillar would no longer tell that
        // he is about to hit one.
        root.AddChild("Sensor")
            .AsZone(4.5f, Layers.Prop, Tags.IntiosTurret)
            .Add(new _Sc_LdoEnemyCollision { stunTime = 3 });
        root.AddChild("Dust", new Vector2(0, -3)).Dust(FxColor.Dust, 12, 10).Debris(FxColor.Smoke);

        root.Add(
                new _Sc_CharaHealthOpti
                {
                    isObject = true,
                    maxhealth = PillarHealth,
                    maxDotStack = PoisonStacks,
                    hitSound = Sounds.StoneHit,
                }
            )
            .AddShotAnchors(root.AddChild("Anchors"), 3);
        // The inner root.Add runs first, so the animation component is already on the root when
        // the turret is added. The turret's lines are filled by the loop below.
        var turret = root.Add(
            new _Sc_LdoEnmAttkLoop
            {
                activateAtLaunch = true,
                startUpDelay = 1.6f,
                loopExtraTime = 0.05f,
                canSpin = false,
                isFromIntios = true,
                _pilierAnimState = root.Add(new _Sc_intiosPillierAnimState { skeletonChild = figure }),
            }
        );
        var guns = root.AddChild("Guns");
        // Makes six muzzles at 30, 90, 150, 210, 270 and 330 degrees, so no shot leaves straight
        // to the left or right. Each gets its own warning line and its own shooter on the root,
        // which fires a single bullet at a time.
        for (int angle = 0; angle < 360; angle += 60)
        {
            var muzzle = EnemyBody.AddSpoke(guns, angle + 30, 3.5f);
            turret.lines.Add(muzzle.AsWarningLine(width: 0.5f));
            root.Add(
                new _Sc_LdoEnemyShoot
                {
                    spawnPoint = muzzle,
                    bulletNumber = 1,
                    cdTime = 1.7f,
                    damage = ShotDamage,
                    speed = 16,
                    rotatingSpeed = ShotTurnRate,
                    lifetime = 6,
                }
            );
        }
    }
}
