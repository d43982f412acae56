namespace Korvan.Tests;

/// <summary>The health component on a player's body, with its recoverable health.</summary>
public sealed class PlayerBodyTests : IDisposable
{
    private readonly FiringRange range = new(new Host());
    private readonly _Sc_DeathCount bodies;
    private readonly _Sc_CharaHealthOpti body;

    public PlayerBodyTests()
    {
        bodies = range.Hub.Require<_Sc_DeathCount>();
        bodies.currentCharaAlive = 2;
        var hurtBox = range.Hub.Entity.AddChild("Body", new(20, 0)).AsArea(2);
        (hurtBox.Tag, hurtBox.Layer) = (Tags.Player, Layers.Player);
        body = hurtBox.Add(
            new _Sc_CharaHealthOpti
            {
                isPlayer = true,
                charActif = true,
                maxhealth = 125,
                potentialHealth = 100,
                maxPotentialHealth = 100,
                invincibiltyTime = 0.5f,
                startLoosePotHealth = 1,
                potHealthDamage = 4,
                LoosePotHealthTick = 1,
                healthToGive = 3,
                standByHeal = 3,
                healthAtRezRatio = 2,
            }
        );
        Host.Frames(2);
    }

    private Host Host => range.Host;

    public void Dispose() => Host.Dispose();

    [Fact]
    public void ShotGivesAMomentOfInvincibilityAndThenTheRecoverableHealthDrains()
    {
        var shot = FiringRange.FireAtPlayer(new(28, 0));
        Host.Until(() => shot.isDying);
        body.DealDamage(Hit.Plain(50));
        Assert.Equal((90, 100), (body.currentHealth, body.potentialHealth));

        Host.Seconds(1.5f);
        Assert.Equal((96, false), (body.potentialHealth, body.isInFrameInvincible));
        Host.Seconds(3);
        Assert.Equal((90, false), (body.potentialHealth, body.LockDecrease));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void HealsEndAtTheRecoverableHealth(bool isActive)
    {
        (body.charActif, body.currentHealth) = (isActive, 50);
        body.resetPotentialhealth();
        body.InstantBlueHealCharacter(10);
        if (isActive)
            body.HealCharacter();
        else
            body.healInSatndBy();
        Host.Seconds(1);
        Assert.Equal(60, body.currentHealth);
    }

    [Fact]
    public void DeathForcesTheSwitchAndTheLastOneEndsTheRun()
    {
        range.Hub.sc_switch.canForceSwitch = true;
        body.DealDamage(Hit.Plain(100));
        Assert.Equal((true, 1, true), (body.isDead, bodies.currentCharaAlive, range.Hub.sc_switch.IsKorvan));

        body.getBonusStats(50, 0, 0);
        body.Resurection();
        Assert.Equal((false, 60), (body.isDead, body.currentHealth));

        body.DealDamage(Hit.Plain(100) with { isDot = true });
        Assert.Equal((0, false), (bodies.currentCharaAlive, Input.IsMapEnabled(InputMaps.Default)));
    }
}
