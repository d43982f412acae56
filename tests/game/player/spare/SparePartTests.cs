namespace Korvan.Tests;

/// <summary>Parts and options of the player that no hero uses.</summary>
public sealed class SparePartTests : PlayerFixture
{
    [Theory]
    [InlineData("1 0 0 2", 0)]
    [InlineData("2 2 3", 5)]
    [InlineData("1 1 1 1 3 3", 2)]
    [InlineData("3 3 3 2 2", 11)]
    [InlineData("3 3 3 3", 12)]
    public void TheBrandsOfTheChipsNameABurstVariant(string chips, int variant)
    {
        var tally = Hub.Require<_Sc_pucesBrands>();
        tally.setAoeBrands(2, add: true);
        foreach (var brand in chips.Split(' '))
            tally.setAoeBrands(int.Parse(brand), add: true);
        tally.setAoeBrands(2, add: false);

        Assert.Equal(variant, tally.aoeID);
    }

    [Theory]
    [InlineData(true, 0, 70)]
    [InlineData(false, 0, 50)]
    [InlineData(true, 2, 50)]
    public void AnAreaThatTouchesAnEnemyHealsTheBodiesThatItIsMeantFor(bool isActive, int player, float health)
    {
        Host.SpawnDummy(Hub.Position + new Vector2(7, 0));
        var body = Host.SpawnDummy(new(200, 0), health: 100);
        body.currentHealth = 50;
        body.Entity.Add(new _Sc_isCharacterActif { isActif = isActive, Enabled = false });
        Hub._sc_switchAoe.aoeList =
        [
            new()
            {
                giveHealth = true,
                heal = 20,
                healCharacterActif = true,
                lifetime = 0.2f,
            },
        ];

        Hub._sc_switchAoe.CreateAoe(0);
        Scene.Find<_Sc_AoeStats>()!.playerID = player;
        Host.Seconds(0.5f);

        Assert.Equal(health, body.currentHealth);
    }

    [Fact]
    public void ABenchedBodyFillsItsBoostAndTheActiveOneSpendsIt()
    {
        Wield();
        var body = Host.SpawnDummy(new(200, 0)).Entity;
        var speeds = body.Add(new Sc_MovementValues { playerSpeed = 100 });
        var boost = body.Add(
            new _Sc_switchBoost
            {
                speedBoost = 30,
                damageBoost = 50,
                maxEnergyValue = 30,
                energyIncrementValue = 10,
                energyIncrementSpeed = 0.5f,
                energyDecrementValue = 10,
                energyDecrementSpeed = 1,
            }
        );
        Host.Seconds(1.4f);
        Assert.False(boost.boostOn);

        Host.Seconds(0.3f);
        boost.activeValue(isActifReceived: true);
        Host.Seconds(2.9f);
        Assert.Equal((15, 130), (Gun.damage, speeds.actualPlayerSpeed));

        Host.Seconds(0.3f);
        Assert.Equal((10, 100), (Gun.damage, speeds.actualPlayerSpeed));
    }

    [Fact]
    public void TheCooldownWidgetCountsThreeStepsAndThenShowsFull()
    {
        var root = new Entity("Cooldown");
        var images = Enumerable.Range(0, 8).Select(_ => root.AddImage(null)).ToList();
        var widget = root.Add<_Sc_cooldownSwitchHud>();
        Scene.Add(root);
        Host.Frames();
        widget.Run(widget.cooldownSteps(4));

        foreach (var shown in (string[])["........", "#.......", "##......", "###.....", "....####"])
        {
            Host.Seconds(0.5f);
            Assert.Equal(shown, string.Concat(images.Select(image => image.Enabled ? '#' : '.')));
            Host.Seconds(0.5f);
        }
    }

    [Theory]
    [InlineData("", 2)]
    [InlineData("S002", 0)]
    public void ADamageZoneHurtsThePilotUntilItIsLeft(string passives, int hearts)
    {
        Learn(passives);
        Pilot.isInAoeDmg = true;
        Pilot.launchAoeDamageLoop(0, damageInterval: 3);
        Host.Seconds(4);
        Pilot.isInAoeDmg = false;
        Host.Seconds(4);

        Assert.Equal(hearts, Pilot.maxhealth - Pilot.CurrentHealth);
    }
}
