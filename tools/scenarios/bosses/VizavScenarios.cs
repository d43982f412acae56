/*
 * Plays single attacks of Vizav and Intios, and Vizav's entrance. Attacks of the unhurt Vizav
 * start from Begin, while the others start from Angered, which first wounds him. The entrance
 * scenario does neither: it builds the arena and lets 2.2 seconds pass.
 */
namespace Korvan.Tools;

/// <summary>Vizav and Intios in their rooms.</summary>
public static class VizavScenarios
{
    [Scenario("boss-vizav")]
    public static void Hands(Host host) => Angered(host).Play("shooting hands", 3.9f);

    [Scenario("boss-vizav-entrance")]
    public static void Entrance(Host host)
    {
        _ = new BossArena(host, Vizav.Map);
        host.Seconds(2.2f);
    }

    [Scenario("boss-vizav-portals")]
    public static void Portals(Host host) => new BossArena(host, Vizav.Map).Begin().Play("portals", 3.5f);

    [Scenario("boss-vizav-relay")]
    public static void Relay(Host host) => Angered(host).Play("relay", 3.5f);

    [Scenario("boss-vizav-trails")]
    public static void Trails(Host host) => Angered(host).Play("star of hands", 2.3f);

    [Scenario("boss-vizav-orbs")]
    public static void Orbs(Host host) => new BossArena(host, Vizav.Map).Begin().Play("orbs", 2.9f);

    [Scenario("boss-intios")]
    public static void Wave(Host host)
    {
        var fight = new BossArena(host, Intios.Map).Begin();
        // Both attacks are played in the same fight, so the wave comes in a room where the pillars
        // have already been played.
        fight.Play("pillars", 1);
        fight.Play("wave", 1.9f);
    }

    [Scenario("boss-intios-charge")]
    public static void Charge(Host host) => new BossArena(host, Intios.Map).Begin().Play("charge", 0.9f);

    /// <summary>
    /// Leaves Vizav a 0.55 share of his health before the attack is chosen.
    /// </summary>
    private static BossArena Angered(Host host) => new BossArena(host, Vizav.Map).WoundTo(0.55f);
}
