/*
 * Lays out many abilities in one room, or a grid of pickups, and lets them run for a second.
 * Summons and Heavy each pass Stage a list of ability names with offsets from the range's Home.
 * Stage takes them in order with one player and one launcher, moving, equipping and launching for
 * each.
 */
namespace Korvan.Tools;

/// <summary>Pictures of the tactical abilities at work.</summary>
public static class AbilityScenarios
{
    [Scenario("abilities")]
    public static void Summons(Host host) =>
        Stage(
            host,
            ("triple-turret", -8, 12),
            ("hourglass", 42, -12),
            ("pylon", 8, -14),
            ("pylon", 24, -16),
            ("decoy", 14, 15),
            ("dome", -18, -10),
            ("moons", 0, 0),
            ("totem", 40, 14),
            ("fire-flask", 0, 0),
            ("scarabs", -4, 0)
        );

    [Scenario("abilities-heavy")]
    public static void Heavy(Host host) =>
        Stage(
            host,
            ("icefall", 26, -12),
            ("battery", -14, 14),
            ("black-hole", -18, -12),
            ("storm-orb", 2, -14),
            ("bomb", 40, 14),
            ("venom-mines", 44, 0),
            ("bolas", 10, 8),
            ("scythe", 0, 0),
            ("void-orb", 0, 0),
            ("hammer", 0, 0)
        );

    [Scenario("ability-pickups")]
    public static void Pickups(Host host)
    {
        var range = new AbilityRange(host);
        for (int i = 0; i < 9; i++)
            Loot.Place(EffectTags.CTPickUp, range.Home + new Vector2(i % 3, -i / 3) * 9, i % 3, fromShop: i >= 6);
        host.Seconds(1);
    }

    private static void Stage(Host host, params (string Id, float X, float Y)[] launches)
    {
        var range = new AbilityRange(host, new(20, 1), new(30, 7), new(32, -7));
        foreach (var (id, x, y) in launches)
        {
            host.MovePlayer(range.Home + new Vector2(x, y));
            range.Equip(id);
            // Calls the launcher directly, since AbilityRange.Launch would run two frames for
            // every ability and the first ones would be well ahead of the last.
            range.Launcher.launchAbility();
        }
        host.Seconds(1);
    }
}
