namespace Korvan.Tests;

/// <summary>The dome, the grenade and the torpedo in the hands of the enemies that have them.</summary>
public sealed class HostileObjectTests : AbilityTest
{
    [Fact]
    public void AWardensDomeEatsThePlayersShotsAndLetsItsOwnOut()
    {
        var range = new AbilityRange(host);
        Pilot.godMode = true;
        var warden = range.Arena.AddEnemy("warden", new(25, 0));
        host.Until(() => Scene.Find<_Sc_shield>() is { currentGrowTime: >= 1 });
        var dome = Scene.Find<_Sc_shield>()!;
        host.MovePlayer(dome.Position - new Vector2(20, 0));

        range.Equip("javelin");
        range.Launch();
        var own = FireEnemyShot(dome.Position + new Vector2(12, 7));
        host.Seconds(1);

        Assert.Equal((warden.MaxHealth, dome.lifePoints), (warden.currentHealth, dome.currentHp));
        Assert.True(own.Entity.Active);
        host.Until(() => dome.isDestroyed);
    }

    [Fact]
    public void APraetorsPoisonedDiskLeavesABlastThatHurtsThePilot()
    {
        var range = new AbilityRange(host);
        Pilot.godMode = true;
        var praetor = range.Arena.AddEnemy("praetor", new(25, 0));
        host.Until(() => Scene.Find<_Sc_grenade>() is { canDot: true }, seconds: 40);
        praetor.Entity.Active = false;
        host.Until(() => Scene.Find<_Sc_CorruptedArea>() != null, seconds: 2);

        var hearts = Pilot.CurrentHealth;
        Pilot.godMode = Pilot.isInFrameInvincible = false;
        host.MovePlayer(Scene.Find<_Sc_CorruptedArea>()!.Position);
        host.Until(() => Pilot.CurrentHealth < hearts, seconds: 0.6f);
    }

    [Fact]
    public void AKilnsTorpedoHurtsThePilotAndNoEnemy()
    {
        var range = new AbilityRange(host, new Vector2(0, 7));
        range.Arena.AddEnemy("kiln-foundry", new(30, 0));
        var hearts = Pilot.CurrentHealth;
        host.Until(() => Scene.Find<_Sc_torpedo>() != null);
        Assert.Equal(hearts, Pilot.CurrentHealth);

        host.Seconds(Scene.Find<_Sc_torpedo>()!.startUpTime + 0.1f);

        Assert.Equal((hearts - 1, 0), (Pilot.CurrentHealth, range.DamageDealt));
    }
}
