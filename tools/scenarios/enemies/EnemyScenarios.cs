/*
 * Stages a fight against all the kinds of one biome at once. The scenarios pass a biome number to
 * Fight, which picks the room from OpenRooms unless one is named, makes the pilot invincible, sets
 * the enemies in a ring and runs the fight for 1.5 seconds. It returns the enemies, so a caller
 * can look at them afterwards.
 */
namespace Korvan.Tools;

/// <summary>A fight with the kinds of each biome.</summary>
public static class EnemyScenarios
{
    /// <summary>A plain room of each biome.</summary>
    public static readonly IReadOnlyList<string> OpenRooms =
    [
        "fight-hall",
        "fight-casting-floor",
        "fight-rotunda",
        "fight-orrery",
    ];

    [Scenario("fight-biome0")]
    public static void Court(Host host) => Fight(host, 0);

    [Scenario("fight-biome1")]
    public static void Foundry(Host host) => Fight(host, 1);

    [Scenario("fight-biome2")]
    public static void Archive(Host host) => Fight(host, 2);

    [Scenario("fight-biome3")]
    public static void Engine(Host host) => Fight(host, 3);

    /// <summary>Sets every kind of a biome around a pilot who cannot die, and wakes them together.</summary>
    public static List<_Sc_CharaHealthOpti> Fight(Host host, int biome, string? room = null)
    {
        var arena = host.StartArena(biome, room ?? OpenRooms[biome]);
        arena.Player._sc_piloteHealth.invincibilityStar = true;
        var kinds = Roster.KindsOf(biome).ToList();
        var reach = arena.Plan.Map.Size * 0.34f;
        var enemies = new List<_Sc_CharaHealthOpti>();
        foreach (var (index, kind) in kinds.Index())
        {
            // Shares the full turn equally: with 8 kinds, index 2 stands at 90 degrees. The spot
            // then moves to the nearest open place, as the ring may cross a wall.
            var spot = PathGrid.NearestOpen(arena.At(Maths.Direction(360f * index / kinds.Count) * reach));
            var enemy = arena.AddEnemy(kind.Name, spot - arena.Player.Position);
            // Held still until all are placed, so that the first ones added get no head start.
            enemy.Entity.Ticker().Halt();
            enemies.Add(enemy);
        }
        foreach (var enemy in enemies)
            enemy.Entity.Ticker().startTicking();
        host.Seconds(1.5f);
        return enemies;
    }
}
