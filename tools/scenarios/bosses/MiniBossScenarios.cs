/*
 * Starts a mini-boss fight and plays one named attack in it, with a number of its own for each
 * scenario. They all go through the private Begin, which starts the fight, places the player
 * beside the boss and keeps the mouse following the boss while the attack runs. A new scenario
 * needs just the map, the attack's name and its number.
 */
namespace Korvan.Tools;

/// <summary>The mini-bosses of the last biome, each in the middle of an attack.</summary>
public static class MiniBossScenarios
{
    [Scenario("boss-akrux")]
    public static void AkruxBurst(Host host) => Begin(host, Akrux.Map).Play("burst", 1.25f);

    [Scenario("boss-akrux-shell")]
    public static void AkruxShell(Host host) => Begin(host, Akrux.Map).Play("shell", 1.3f);

    [Scenario("boss-zibal")]
    public static void ZibalSlash(Host host) => Begin(host, Zibal.Map).Play("slash", 0.8f);

    [Scenario("boss-zibal-thrust")]
    public static void ZibalThrust(Host host) => Begin(host, Zibal.Map).Play("thrust", 1.1f);

    [Scenario("boss-zibal-dash")]
    public static void ZibalDash(Host host) => Begin(host, Zibal.Map).Play("dash", 1.6f);

    [Scenario("boss-zibal-shurikens")]
    public static void ZibalShurikens(Host host) => Begin(host, Zibal.Map).Play("shurikens", 3.3f);

    [Scenario("boss-azimech")]
    public static void AzimechNet(Host host) => Begin(host, Azimech.Map).Play("net", 1.4f);

    [Scenario("boss-azimech-orbs")]
    public static void AzimechOrbs(Host host) => Begin(host, Azimech.Map).Play("orbs", 3.3f);

    [Scenario("boss-azimech-swarm")]
    public static void AzimechSwarm(Host host) => Begin(host, Azimech.Map).Play("swarm", 4.2f);

    [Scenario("boss-azimech-wave")]
    public static void AzimechWave(Host host) => Begin(host, Azimech.Map).Play("wave", 2.5f);

    private static BossArena Begin(Host host, string map)
    {
        var fight = new BossArena(host, map).Begin();
        // The fight has begun by now, so the boss's position can be read. The player goes 34 units
        // to the left of it and 6 below.
        host.MovePlayer(fight.Boss.Position + new Vector2(-34, -6));
        // Aims again on each tick, because both may move during the attack. PointAt wants an
        // offset and not a place, hence the difference: from the starting spot it is (34, 6).
        host.Ticked += () => host.PointAt(fight.Boss.Position - fight.Pilot.Position);
        return fight;
    }
}
