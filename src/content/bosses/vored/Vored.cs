using static Korvan.Content.Balance.Enemies;

namespace Korvan.Content;

/// <summary>The master of the Ember Foundry: a furnace in armour who calls down weapons, and then the fire within it.</summary>
public sealed partial class Vored : IEnemyTable, IRoomTable
{
    public const string Name = "vored";
    public const string Map = "foundry/boss";

    /// <summary>The share of his health at which the armour bursts.</summary>
    public const float SecondPhaseHealth = 0.5f;

    private const float Size = 0.92f;
    private const float EntranceSeconds = 4;
    private const float DeathSeconds = _Sc_DharuDeathEffects.JoltSeconds + 0.6f;
    private const float SwaySeconds = 3.6f;
    private const float SwayBeat = 0.2f;
    internal const int FanGun = 0,
        SwayGun = 1;

    // The rectangle that his dashes keep to, and half of that on which weapons rain.
    private static readonly Vector2[] PenCorners =
    [
        new(-31, -18),
        new(31, -18),
        new(31, 14),
        new(-31, 14),
        new(-31, -18),
    ];
    private static readonly Vector2 RainReach = new(34, 21);

    public IEnumerable<Enemy> Kinds =>
        [
            Enemy
                .Flyer(Name, Balance.Bosses.HealthByBiome[(int)BossId.Vored], RegularSpeed)
                .Rig(15, 21, Motion.Hovering, Size, "creatures/boss-vored")
                .Disjointed()
                .AsBoss(BossId.Vored, EntranceSeconds, DeathSeconds)
                .With(body => body.Health.hitSound = Sounds.MetalHit)
                .Gun(new(5, 20, RegularShotSpeed))
                .Gun(
                    Volley.Ring(SlowShotSpeed + 4) with
                    {
                        Bursts = (int)(SwaySeconds / SwayBeat),
                        BurstDelay = SwayBeat,
                        Sound = Sounds.EnemyRapidShot,
                    }
                )
                .With(AddBodies)
                .With(AddSway)
                .WholeTree(brain => new VoredFight(brain).Tree()),
        ];

    public void Register(RoomCatalog rooms) => rooms.Furnish(Map, Furnish);

    private static void Furnish(Room room)
    {
        room.AddBoss(Name);
        room.Entity[RoomLayout.MinionSummoner]
            .Add(
                new _Sc_WeaponsDrop
                {
                    xInterval = RainReach.X,
                    yInterval = RainReach.Y,
                    radiusSphere = 7,
                    tagToDetect = Tags.Wall,
                    tagToDetect2 = Tags.Enemy,
                    delayWeapon = 0.7f,
                }
            );

        var pen = room.Entity.AddChild("Pen");
        (pen.Tag, pen.Layer) = (Tags.VoredPrison, Layers.BossPen);
        pen.Add(new EdgeCollider { Points = PenCorners, IsTrigger = true });

        var centre = room.Plan[Marker.Boss][0];
        var rite = room.Entity.AddChild("Mages");
        Rig Mage(Vector2 place)
        {
            var mage = rite.AddChild("Mage", place).Shadow(6);
            mage.LocalScale = new(place.X > centre.X ? -1 : 1, 1);
            var rig = mage.AddRig(new RigData("creatures/vored-mage", Motion.Hovering));
            (rig.StartClip, rig.Enabled) = ("cast", false);
            return rig;
        }

        room.Fight._dharuMages = rite.Add(
            new _Sc_DharuMageManager
            {
                mage1 = Mage(centre + VoredPools.MagePlaces[0]),
                mage2 = Mage(centre + VoredPools.MagePlaces[1]),
                mage3 = Mage(centre + VoredPools.MagePlaces[2]),
                spawnFxAnchor = rite.AddChild("Forge", centre),
            }
        );
    }

    private static void AddSway(EnemyBody body)
    {
        var sockets = body.Root[EnemyLayout.Sockets];
        sockets.Add(new _Sc_rotateObjectBetweenAngles { rotationSpeed = 24, timeBeforeTransition = 1.3f });
        var muzzles = body.Guns[SwayGun].spawnPoint.Parent!.Parent!;
        muzzles.SetParent(sockets);
    }
}
