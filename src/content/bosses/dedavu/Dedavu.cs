/*
 * Declares a full boss and its hall, and fits out its body; the fight itself is built by a new
 * DedavuFight for each brain. AddParts runs on each body and gives it a driver, clips, skins, a
 * light and the components for cooldowns, movement and death. The States table feeds the driver,
 * so names and moves are kept in one place.
 */
namespace Korvan.Content;

/// <summary>The archive's boss: a sun idol that hops about its hall and leaves little suns behind.</summary>
public sealed class Dedavu : IEnemyTable, IRoomTable
{
    public const string Name = "dedavu";
    public const string Map = "archive/boss";
    public const string Frozen = "frozen";
    public const float WindUp = 0.7f;
    public const float HopSeconds = 0.9f;
    public const float EntranceSeconds = 3;
    public const float DeathSeconds = 5;

    private const float AfterglowSeconds = 0.5f;

    /// <summary>
    /// The driver gets the names and UseDriver the moves, both in this order, so a state's position
    /// is its number. A new state needs just one row here.
    /// </summary>
    private static readonly (string Name, Move Move)[] States =
    [
        ("sleep", Move.Sleep),
        ("wake", Move.Attack),
        ("idle", Move.Idle),
        ("hop", Move.Jump),
        ("land", Move.Bounce),
        ("startup", Move.WindUp),
        ("spit", Move.Shoot),
        ("cast", Move.Cast),
        ("swell", Move.Shake),
        ("slam", Move.Slam),
        ("recover", Move.Recover),
        ("death", Move.Stun),
    ];

    /// <summary>
    /// The health table is indexed by the boss's id, so its order must follow BossId. The death is
    /// given 5 + 0.5 = 5.5 s, to leave room for the afterglow.
    /// </summary>
    public IEnumerable<Enemy> Kinds =>
        [
            Enemy
                .Flyer(Name, Balance.Bosses.HealthByBiome[(int)BossId.Dedavu], Balance.Enemies.FastSpeed)
                .Rig(width: 15, height: 21, Motion.Hovering, sheet: "creatures/boss-dedavu")
                .Timing(WindUp)
                .MadeOf(Substance.Stone)
                .AsBoss(BossId.Dedavu, EntranceSeconds, DeathSeconds + AfterglowSeconds)
                .With(AddParts)
                .WholeTree(brain => new DedavuFight(brain).Tree()),
        ];

    public void Register(RoomCatalog rooms) =>
        rooms.Furnish(
            Map,
            room =>
            {
                room.AddBoss(Name);
                // The manager hangs on the room and not on the boss, so it does not depend on the
                // boss's body.
                room.Entity.AddChild("Lava orbs").Add<_Sc_DedavuLavaOrbManager>();
            }
        );

    private static void AddParts(EnemyBody body)
    {
        body.UseDriver(
            new _Sc_DedavuAnimState([.. States.Select(state => state.Name)]) { _animator = body.Animator },
            state => new BDT_SetDedavuState { state = state },
            [.. States.Select(state => state.Move)]
        );
        // The hop clip takes its length from HopSeconds, so the pose keeps to that constant. The
        // frozen skin has to be added to the data before SetSkin can put it on, and the boss
        // starts out wearing it.
        body.Rig.Data!.Clip("hop", Move.Jump, HopSeconds, strength: 0.6f)
            .Clip("wake", Move.Attack, 1)
            .Skin(Frozen, sheet: "creatures/boss-dedavu-frozen");
        body.Rig.SetSkin(Frozen);
        body.Spawn.isDedavu = body.Death.isjalaad = true;
        body.State.canFace = false;
        var face = body.Marker.AddChild("Face", new(0, 5));
        // The light hangs from the shadow and not from the figure, so it goes where the shadow
        // goes.
        body.Presence.Shadow.AddChild("Warmth")
            .Add(
                new Light
                {
                    Color = FxColor.Fire,
                    Radius = 30,
                    Pool = 0.2f,
                }
            );

        body.Root.Add<_Sc_DedavuCoolDowns>();
        body.Root.Add<_Sc_DedavuMovementRestriction>();
        body.Root.Add(
            new _Sc_DedavuDeathEffect
            {
                spawnPoint = face,
                hitXPostion = 9,
                hitYPostion = 7,
            }
        );
    }
}
