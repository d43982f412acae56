namespace Korvan.Tests;

/// <summary>Intios's pillars, in his room.</summary>
public sealed class IntiosTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void AChargeIntoAPillarBreaksItAndStunsHim()
    {
        var fight = new BossArena(host, Intios.Map).Begin();
        fight.Play("pillars", 1);
        var anchors = TurretAnchors.Taken();
        Assert.Equal(2, anchors.Count);

        fight.Play("charge", 0);
        var driver = fight.Boss.Require<_Sc_intiosAnimState>();
        // He may back away first.
        host.Until(() => driver.State == driver.NumberOf("attackcharge"));
        Physics.Teleport(fight.Boss, fight.Arena.At(Vector2.Zero));
        host.MovePlayer(Vector2.Lerp(fight.Boss.Position, anchors[0].Position, 0.7f));
        host.Until(() => driver.State == driver.NumberOf("stun"), seconds: 3);
        host.Seconds(0.5f);

        Assert.Equal([anchors[1]], TurretAnchors.Taken());
        Assert.True(fight.Health.currentHealth < fight.Health.MaxHealth);
    }

    [Fact]
    public void AChargeIntoAWallThrowsShrapnelBack()
    {
        var fight = new BossArena(host, Intios.Map).Begin();
        fight.Play("charge", 1.1f);
        Assert.Empty(FiringRange.LiveShots);

        var driver = fight.Boss.Require<_Sc_intiosAnimState>();
        host.Until(() => driver.State == driver.NumberOf("recovercharge"), seconds: 3);

        Assert.NotEmpty(FiringRange.LiveShots);
    }

    [Fact]
    public void APillarThatIsShotDownIsRaisedAgain()
    {
        var fight = new BossArena(host, Intios.Map).Begin();
        fight.Play("pillars", 3);
        var pillar = TurretAnchors.Taken()[0][0];

        FiringRange.FireShort(damage: 500, pillar.Position + new Vector2(-8, 2));
        host.Seconds(0.7f);
        Assert.Single(TurretAnchors.Taken());

        fight.Play("pillars", 1);
        Assert.Equal(2, TurretAnchors.Taken().Count);
    }
}
