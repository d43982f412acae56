/*
 * Sets up a crowded arena fight once, in the constructor, and then holds it at a steady load for
 * as long as the caller keeps calling Frame. Each Frame tops up the shots in flight, turns the aim
 * and runs the host. Show plays this as a scenario for five seconds' worth of frames, and
 * LiveShots and LiveEnemies report the load that is really there.
 */
namespace Korvan.Tools;

/// <summary>A fight far busier than a run has, which never ends: 30 waking enemies, a gun full of chips and 600 shots.</summary>
public sealed class Melee
{
    private const int EnemyCount = 30;
    private const int ShotCount = 600;
    private const int MostNewShotsInAFrame = 20;
    private const float Health = 1e7f;

    private static readonly string[] GunChips = ["multishot", "explosion"];

    private static readonly ShotStats[] Volley =
    [
        .. ((string[])["bounce", "ghost", "homing", "poison"]).Select(chip =>
            ChipSamples.With(chip) with
            {
                speed = 25,
                lifeTime = 2,
            }
        ),
    ];

    private readonly Host host;
    private readonly Arena arena;
    private readonly List<_Sc_pistolBullet> shots = [];
    private readonly List<_Sc_CharaHealthOpti> enemies = [];
    private int fired;

    public Melee(Host host)
    {
        this.host = host;
        arena = host.StartArena(biome: 0, "fight-hall");
        arena.Player._sc_piloteHealth.invincibilityStar = true;
        for (int slot = 0; slot < GunChips.Length; slot++)
            Sc_ChipSlots.instance.forceEquipChip(slot, Chips.Named(GunChips[slot]));

        // Squibs would blow themselves up, and thin the crowd.
        var kinds = Roster.KindsOf(0).Where(kind => kind.Name != "squib").ToList();
        for (int i = 0; i < EnemyCount; i++)
        {
            // The ring is split evenly, 360 / 30 = 12 degrees apart, and each place moves to the
            // nearest open spot. AddEnemy takes an offset from the player, hence the subtraction
            // below.
            var spot = PathGrid.NearestOpen(arena.At(Maths.Direction(360f * i / EnemyCount) * Ring));
            var enemy = arena.AddEnemy(kinds[i % kinds.Count].Name, spot - arena.Player.Position);
            enemy.currentHealth = enemy.maxhealth = Health;
            enemies.Add(enemy);
        }
        host.Input.Press("Attack");
    }

    public int LiveShots => Scene.All(shots).Count;

    public int LiveEnemies => enemies.Count(enemy => enemy.Entity.Active && !enemy.isDead);

    private Vector2 Ring => arena.Plan.Map.Size * 0.34f;

    [Scenario("melee")]
    public static void Show(Host host)
    {
        var melee = new Melee(host);
        for (int i = 0; i < 5 * App.FrameRate; i++)
            melee.Frame();
    }

    /// <summary>Makes up the number of shots, half the player's and half the enemies', and runs a frame.</summary>
    public void Frame()
    {
        // The shortfall is worked out once, before any shot is fired. From an empty scene the cap
        // of 20 spreads 600 shots over at least 30 frames; a negative shortfall fires nothing.
        for (int missing = Math.Min(ShotCount - LiveShots, MostNewShotsInAFrame); missing > 0; missing--)
        {
            float angle = Rng.Visual.Range(0f, 360f);
            // Odd counts fire at the player, even ones pick from the volley: 2 gives 2 / 2 % 4 =
            // 1, ghost, then 4 homing, 6 poison, and 8 wraps round to bounce.
            if (++fired % 2 == 0)
                FiringRange.Fire(Volley[fired / 2 % Volley.Length], arena.Player.Position, angle);
            else
                FiringRange.FireAtPlayer(arena.At(Maths.Direction(angle) * Ring));
        }
        host.PointAt(Maths.Direction(Time.Frame) * Ring);
        host.Frames();
    }
}
