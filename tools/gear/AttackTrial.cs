/*
 * Runs each distance in a Host of its own, from the same seed. OfGun and OfHero equip the player,
 * and Measure then places both sides, keeps the aim on the target and counts what it loses. The
 * results are lazy: a trial runs only as its figure is enumerated.
 */
namespace Korvan.Tools;

/// <summary>The damage a second of an attack that is used without pause on one still target, at each of a few distances.</summary>
internal static class AttackTrial
{
    private const float Seconds = 20;
    private const float WarmUpSeconds = 2;
    private const int FramesPerTap = 4;
    private const float TargetHealth = 100_000;

    private static readonly float[] Distances = [10, 20, 35, 50];

    public static string Heading => $"damage a second at {string.Join(", ", Distances)} units";

    public static IEnumerable<float> OfGun(_Sc_weaponData gun, int seed) =>
        Distances.Select(distance =>
        {
            using var host = new Host(seed);
            var range = new FiringRange(host);
            range.Hub.Wield(gun);
            return Measure(range, "Attack", distance);
        });

    public static IEnumerable<float> OfHero(int hero, string action, int seed) =>
        Distances.Select(distance =>
        {
            using var host = new Host(seed);
            var range = new FiringRange(host, hero);
            host.BoardKorvan();
            // Refilled on each tick, so that the cost of an attack does not interrupt it.
            host.Ticked += () => _Sc_energieRobot.currentEnergy = Balance.Energy.Maximum;
            return Measure(range, action, distance);
        });

    /// <summary>Puts a copy of the gun in the pilot's hand.</summary>
    public static void Wield(this Sc_Cerveau player, _Sc_weaponData gun)
    {
        player.sc_player_fire.myWeaponData = gun.Copy();
        player.sc_player_fire.checkWeapon();
    }

    private static void TapInTurn(Host host, string action)
    {
        // Taps on frames 0, 4, 8 and so on, which gives separate presses instead of one long one.
        if (Time.Frame % FramesPerTap == 0)
            host.Input.Tap(action);
    }

    private static float Measure(FiringRange range, string action, float distance)
    {
        var host = range.Host;
        // The two stand evenly about the origin: for 20 units, at -10 and 10.
        host.MovePlayer(new(-distance / 2, 0));
        var target = range.Target(distance / 2, 0, TargetHealth);
        // Aims from the gun, not from the player's middle, and points 10 units ahead at every
        // distance.
        host.Ticked += () => host.PointAt((target.Position - range.Hub.Gun.Position).Normalized() * Distances[0]);
        host.Seconds(WarmUpSeconds);
        if (action == "Attack")
            host.Input.Press(action);
        else
            host.Ticked += () => TapInTurn(host, action);
        // The second warm-up is spent attacking, and its damage is subtracted below, so only
        // steady use counts.
        host.Seconds(WarmUpSeconds);
        float before = FiringRange.Lost(target);
        host.Seconds(Seconds);
        return (FiringRange.Lost(target) - before) / Seconds;
    }
}
