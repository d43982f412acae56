namespace Korvan.Tests;

/// <summary>Every attack is shown early enough for a pilot who stands still to get out of it.</summary>
public sealed class DodgeTests
{
    private const float Seconds = 12;

    private const float SecondsOnTheRun = 1.5f;

    private static bool FloorIsClear =>
        BossArena.Hazards.All(path => path.EndsWith("/Contact", StringComparison.Ordinal));

    [Theory]
    [MemberData(nameof(RosterTests.Kinds), MemberType = typeof(RosterTests))]
    public void OneWayOfRunningAvoidsEveryAttackOfAKind(string kind) =>
        Assert.Contains(Dodger.Bearings, bearing => HitsWhileDodging(kind, bearing) == 0);

    // The pilot stands until a wind-up shows. A flight ends at a wall, where nobody would wait for the next blow,
    // so the two go back to their places once the floor is clear.
    private static int HitsWhileDodging(string kind, float bearing)
    {
        using var host = new Host();
        var arena = host.StartArena(0, "fight-hall");
        var (pilot, dodger) = (new Victim(host), new Dodger(host, bearing));
        var enemy = arena.AddEnemy(kind, new(32, 4));
        var (pilotsPlace, enemysPlace) = (arena.Player.Position, enemy.Position);
        var (calmAt, runUntil, hasFled) = (Time.Now, 0f, false);
        for (float end = Time.Now + Seconds; Time.Now < end && pilot.Hits == 0; )
        {
            if (!enemy.Entity.Active || enemy.State!.enemyAnimator!.StateName() is "idle" or "walk" or "walking")
                calmAt = Time.Now;
            else if (Time.Now - calmAt > Dodger.Reaction)
                (runUntil, hasFled) = (Time.Now + SecondsOnTheRun, true);

            if (hasFled && calmAt == Time.Now && Time.Now >= runUntil && FloorIsClear)
            {
                hasFled = false;
                host.MovePlayer(pilotsPlace);
                enemy.Entity.Position = enemysPlace;
            }
            dodger.Step(enemy.Position, alarmed: Time.Now < runUntil);
        }
        Assert.True(runUntil > 0, $"{kind} shows no wind-up");
        return pilot.Hits;
    }
}
