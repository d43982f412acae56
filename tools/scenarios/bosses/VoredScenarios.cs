namespace Korvan.Tools;

/// <summary>Moments of the fight with Vored.</summary>
public static class VoredScenarios
{
    [Scenario("boss-vored")]
    public static void Armoured(Host host) => Meet(host).Play("espadon", 1.5f);

    [Scenario("boss-vored-entrance")]
    public static void Entrance(Host host)
    {
        _ = new BossArena(host, Vored.Map);
        host.Seconds(1.3f);
    }

    [Scenario("boss-vored-unbound")]
    public static void Firestorm(Host host) => Unbind(host).Play("firestorm", 3.6f);

    /// <summary>Starts the fight with the player at Vored's side, from where he is seen whole.</summary>
    public static BossArena Meet(Host host)
    {
        var fight = new BossArena(host, Vored.Map).Begin();
        host.MovePlayer(fight.Boss.Position + new Vector2(-21, -5));
        return fight;
    }

    public static BossArena Unbind(Host host) => Meet(host).WoundTo(Vored.SecondPhaseHealth - 0.05f);
}
