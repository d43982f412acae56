namespace Korvan.Tests;

/// <summary>The chips whose worth shows only in a crowd, on the real gun and against real enemies.</summary>
public sealed class EquippedChipTests
{
    // The gun is aimed at an enemy at (18, 0) until it has hurt the one at the row's place.
    [Theory]
    [InlineData("cage", 18, 11)]
    [InlineData("vorace", 18, 14)]
    [InlineData("rune", -14, 8)]
    [InlineData("immortal", 30, 0)]
    [InlineData("scatter", 6, 12)]
    [InlineData("flank", 9, 12)]
    [InlineData("orbit", -9, 0)]
    public void ChipReachesAnEnemyOffTheLineOfFire(string chip, float x, float y)
    {
        using var host = new Host();
        var arena = host.StartArena(0, "fight-hall");
        arena.Enter(Vector2.Zero);
        arena.AddSturdyEnemy(new(18, 0));
        var bystander = arena.AddSturdyEnemy(new(x, y));
        // The view follows the pointer for a while, and takes the aim along.
        for (var frame = 0; frame < 90; frame++)
        {
            host.PointAt(new(18, 0));
            host.Frames();
        }
        host.Input.Press("Attack");
        host.Seconds(1.5f);
        Assert.Equal(0, FiringRange.Lost(bystander));

        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named(chip));
        host.Until(() => FiringRange.Lost(bystander) > 0, seconds: 20);
    }

    [Fact]
    public void CharmTurnsAnEnemyAndComboRingsOneWithShots()
    {
        using var host = new Host();
        var arena = host.StartArena(0, "fight-hall");
        arena.Enter(Vector2.Zero);
        var enemy = arena.AddSturdyEnemy(new(18, 0));
        host.PointAt(new(18, 0));
        host.Input.Press("Attack");

        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("combo"));
        host.Until(() => FiringRange.LiveShots.Count(shot => shot.fromKomboSlice) == 5);
        host.Input.Release("Attack");
        host.Seconds(0.4f);
        float before = enemy.currentHealth;
        host.Seconds(1);
        Assert.InRange((before - enemy.currentHealth) / arena.Player.sc_player_fire.damage, 4.99f, 10.01f);

        FiringRange.Fire(
            ChipSamples.With("charm") with
            {
                charmChanceReceived = 1e4f,
            },
            enemy.Position - new Vector2(9, 0)
        );
        host.Until(() => enemy.State!.isCharmed, seconds: 2);
    }
}
