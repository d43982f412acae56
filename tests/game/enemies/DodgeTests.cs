namespace Korvan.Tests;

/// <summary>Every attack is shown early enough for a pilot who stands still to get out of it.</summary>
public sealed class DodgeTests
{
    private const float Seconds = 12;
    private const float Reaction = 0.25f;
    private const float SecondsOnTheRun = 1.5f;

    [Theory]
    [MemberData(nameof(RosterTests.Kinds), MemberType = typeof(RosterTests))]
    public void OneWayOfRunningAvoidsEveryAttackOfAKind(string kind) =>
        Assert.Contains((float[])[80, -80, 35, -35, 110], bearing => HitsWhileDodging(kind, bearing) == 0);

    // The pilot waits for a wind-up, runs at the bearing from straight away, and dashes when no way is safe.
    private static int HitsWhileDodging(string kind, float bearing)
    {
        using var host = new Host();
        var arena = host.StartArena(0, "fight-hall");
        var (pilot, hands, threats) = (new Victim(host), new Hands(host), new Threats());
        var enemy = arena.AddEnemy(kind, new(32, 4));
        var (calmAt, runUntil) = (Time.Now, 0f);
        for (float end = Time.Now + Seconds; Time.Now < end && pilot.Hits == 0; hands.Wait(2))
        {
            if (!enemy.Entity.Active || enemy.State!.enemyAnimator!.StateName() is "idle" or "walk" or "walking")
                calmAt = Time.Now;
            else if (Time.Now - calmAt > Reaction)
                runUntil = Time.Now + SecondsOnTheRun;

            var here = arena.Player.Position;
            threats.Look(here);
            float Danger(Vector2 way) => threats.DangerOf(here, way * Balance.Motion.PilotSpeed, freeSeconds: 1);
            bool Walled(Vector2 way) => Physics.Ray(here, way, 5, Masks.Obstacles);
            var wish = (here - enemy.Position).Normalized().Rotated(bearing);
            var best = Hands.Ways.MaxBy(way => Vector2.Dot(way, wish) - 4 * Danger(way) - (Walled(way) ? 3 : 0));
            bool runs = Time.Now < runUntil || Danger(Vector2.Zero) > 0;
            hands.Walk(runs ? best : Vector2.Zero);
            if (runs && Danger(best) > 0.8f)
                hands.Tap("Dash");
        }
        Assert.True(runUntil > 0, $"{kind} shows no wind-up");
        return pilot.Hits;
    }
}
