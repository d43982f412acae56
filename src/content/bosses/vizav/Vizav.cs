using static Korvan.Content.Balance.Enemies;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The first boss: a wrapped king who fights through portals, with his hands, his orbs and copies of himself.</summary>
public sealed partial class Vizav : IEnemyTable, IRoomTable, IPoolTable
{
    public const string Map = "court/boss";
    private const float Height = 25;
    private const float WindUpSeconds = 0.7f;

    // His guns, in the order in which they are added.
    private const int WideFan = 0,
        NarrowFan = 1,
        Stream = 2,
        Orbs = 3,
        Triple = 4,
        PortalFeed = 5,
        RelayFeed = 6,
        FirstRing = 7;
    private const int Rings = 4;

    private static readonly Move[] Moves =
    [
        Move.Idle,
        Move.WindUp,
        Move.Cast,
        Move.Recover,
        Move.WindUp,
        Move.Cast,
        Move.Recover,
        Move.WindUp,
        Move.Cast,
        Move.Recover,
        Move.WindUp,
        Move.Shake,
        Move.Slam,
        Move.Cast,
        Move.Recover,
        Move.Attack,
        Move.Spawn,
        Move.WindUp,
        Move.Shoot,
        Move.Recover,
    ];

    private static readonly Template Sarcophagus = new("Sarcophagus", BuildSarcophagus);

    public IEnumerable<Enemy> Kinds => [Boss(), LastingClone(), OneAttackClone()];

    public void Register(RoomCatalog rooms) =>
        rooms.Furnish(
            Map,
            room =>
            {
                room.AddBoss(ObjectNames.Vizav);
                room.Fight._VizavSarcophage = room.Add(Sarcophagus, room.Plan[Marker.Boss][0])
                    .Require<_Sc_vizavSarcophage>();
                var reach = room.Plan.Map.Size / 2 - new Vector2(9);
                room.Entity.AddChild("Orb area")
                    .Add(new _Sc_GetTeleportDestination { xInterval = reach.X, yInterval = reach.Y });
            }
        );

    private static Enemy Boss()
    {
        var kind = Enemy
            .Flyer(ObjectNames.Vizav, Balance.Bosses.HealthByBiome[(int)BossId.Vizav], 24)
            .Rig(12, Height, Motion.Hovering, sheet: "creatures/boss-vizav")
            .Timing(WindUpSeconds)
            .MadeOf(Substance.Spirit)
            .AsBoss(BossId.Vizav, _Sc_vizavSarcophage.SecondsToBurst + 1.2f, deathSeconds: 2.2f)
            .Driven<_Sc_vizavAnimState, BDT_SetVizavAnimState>(Moves)
            .Gun(new(5, 15, 32) { Sound = Sounds.BossSalvo })
            .Gun(new(4, 15, 24) { Sound = null })
            .Gun(
                new(1, Speed: 36)
                {
                    Bursts = 18,
                    BurstDelay = 0.11f,
                    Scatter = 4,
                    Sound = Sounds.EnemyRapidShot,
                }
            )
            .Gun(
                new(3, 60, 30)
                {
                    Range = 300,
                    Sound = Sounds.BossOrbLaunch,
                    Tune = gun => gun.teleportingBullet = true,
                }
            )
            .Gun(new(3, 22, SlowShotSpeed) { Sound = Sounds.EnemyMagicShot })
            .Gun(
                new(2, 180)
                {
                    Turn = 90,
                    Bursts = 15,
                    BurstDelay = 0.36f,
                    Range = 12,
                    Sound = Sounds.EnemyMagicShot,
                }
            )
            .Gun(new(1) { Range = 14, Sound = Sounds.EnemyHeavyShot });
        foreach (var ring in Volley.Rings(Rings, SlowShotSpeed))
            kind.Gun(ring with { Sound = null });
        return kind.With(Equip).WholeTree(brain => new Fight(brain).Tree());
    }

    private static void Equip(EnemyBody body)
    {
        var root = body.Root;
        body.Spawn.isZavuviz = body.Death.isVizav = true;
        root.Add<_Sc_BossSateliteManager>();
        body.Guns[Orbs].ennemyparent = root;
        body.Skeleton.Add<_Sc_vizavTestDeathFeedback>();

        // The hands are his children, and must sort by where they stand themselves.
        root.Require<SortingGroup>().Enabled = false;
        body.Rig.Renderer.SortOffset = -body.Look.Ground;

        root.Ensure(EnemyLayout.BossAttackTimer, "Burrowers").Add<_Sc_DestroyChild>();
        root[EnemyLayout.ContactDamage].Add<_Sc_DestroyChild>();
        root[EnemyLayout.BossAttackTimer].Add(new _Sc_InstantiateBoss1Attk3 { attkPref = Burrowers(turnRate: 80, 0) });
        root[EnemyLayout.ContactDamage]
            .Add(new _Sc_InstantiateAttk3Phase2 { attkPref = Burrowers(turnRate: 55, 0, 75, -75) });
        root[EnemyLayout.ContactDamage]
            .Add(new _SC_InstantiateBoss1Attk2 { attkPref = Burrowers(turnRate: 0, 0, 60, 120, 180, 240, 300) });
    }

    private static void BuildSarcophagus(Entity root)
    {
        const float Cracking = _Sc_vizavSarcophage.SecondsToBurst - _Sc_vizavSarcophage.SecondsToCrack;
        var feet = new Vector2(0, -new EnemyLook("") { Height = Height }.Ground);
        var cracking = new RigClip("cracking", Move.Shake, Cracking) { Loop = false }
            .Shift("slab-left", (0, 0, 0), (0.1f, -0.4f, 0), (1, -1.6f, 0))
            .Shift("slab-right", (0, 0, 0), (0.1f, 0.4f, 0), (1, 1.6f, 0));
        var figure = root.AddChild("Figure", feet);
        figure.AddRig(
            new RigData("creatures/vizav-sarcophagus", Motion.Heavy)
                .Clip("shut", Move.Still)
                .Clip(cracking)
                .Clip("burst", Move.Death)
        );
        var states = new AnimatorController();
        states.State("shut").Plays("shut").To("cracking", When.True("Open"));
        states.State("cracking").Plays("cracking").Then("burst");
        states.State("burst").Plays("burst").To("shut", When.True("Idle"));
        figure.Animated(states);

        var footing = root.AddChild("Footing", feet + Maths.Up).Shadow(20, drop: 1);
        footing.AddObstacle(6);
        root.Add<_Sc_vizavSarcophage>();
    }
}
