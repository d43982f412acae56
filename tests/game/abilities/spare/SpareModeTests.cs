namespace Korvan.Tests;

/// <summary>Modes that the rules offer and no ability of the book uses.</summary>
public sealed class SpareModeTests : AbilityTest
{
    private readonly AbilityRange range;

    public SpareModeTests() => range = new AbilityRange(host, new Vector2(9, 0));

    private _Sc_CharaHealthOpti Enemy => range.Enemies[0];

    [Theory]
    [InlineData(true, 1, true)]
    [InlineData(true, AbilityRange.EnemyHealth, false)]
    [InlineData(false, AbilityRange.EnemyHealth, true)]
    public void AScytheSpinsOnAfterAnyHitUnlessItNeedsKills(bool needsKills, float health, bool spinsOn)
    {
        Enemy.currentHealth = health;
        range.Equip("scythe");
        range.Launch();
        var scythe = Scene.Find<_Sc_Scythe>()!;
        scythe.spinOnKill = needsKills;

        host.Until(() => Enemy.currentHealth < health);

        Assert.Equal(spinsOn, scythe.hitATarget);
    }

    [Fact]
    public void AnEnemysDeathOrbHurtsThePilotAlone()
    {
        var hearts = Pilot.CurrentHealth;
        var orb = AbilityShots.DeathOrb.Spawn(range.Home + new Vector2(5, 0));
        orb.GetInChildren<_Sc_DeathOrb>(includeInactive: true)!.isEnmProj = true;
        orb.Require<_Sc_pistolBullet>().isDeathOrb = orb.Active = true;

        host.Seconds(0.5f);

        Assert.Equal((hearts - 1, 0), (Pilot.CurrentHealth, range.DamageDealt));
    }

    [Theory, InlineData(true, 0), InlineData(false, 1)]
    public void ARevivalIsSpentOnlyOnAFallenBody(bool hasFallen, int usesLeft)
    {
        Enemy.Entity.SetParent(range.Player.Entity);
        Enemy.isDead = hasFallen;
        var held = AbilityBook.Revival.Copy();
        range.Launcher.changeAbility(held);

        range.Launch();

        Assert.Equal((false, usesLeft), (Enemy.isDead, held.abilityNumberOfUse));
    }

    [Theory, InlineData(false, false), InlineData(false, true), InlineData(true, false), InlineData(true, true)]
    public void EachKindOfHealRestoresAHealthBar(bool overTime, bool recoverableOnly)
    {
        range.Equip("repair-kit");
        var heal = range.Launcher.gunWitchScript.Require<_Sc_healLaunch>();
        (heal._myCharHealth, heal._otherCharHealth, heal.healValue, heal.healDuration) = (Enemy, Enemy, 6, 2);
        (heal.healOnTime, heal.healVieRecuperableOnly) = (overTime, recoverableOnly);
        (Enemy.currentHealth, Enemy.potentialHealth, Enemy.maxPotentialHealth) = (10, 50, 100);

        range.Launch();
        host.Seconds(3);

        if (recoverableOnly && !overTime)
            Assert.Equal((10, 56), (Enemy.currentHealth, Enemy.potentialHealth));
        else
            Assert.InRange(Enemy.currentHealth, 16, 50);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void TheExchangePanelSellsItsOfferOnceItHasOpened(bool holdsOne)
    {
        var held = holdsOne ? range.Equip("mine") : null;
        var pickup = Loot.Place(EffectTags.CTPickUp, range.Home + new Vector2(0, 12), Rarity.Epic, fromShop: true)!
            .Require<_Sc_tacticalAbilityObject>();
        var (offered, wallet) = (pickup.instantiatedAbility, _Sc_moneyManager.instance);
        wallet.crebuksCount = offered.crebukPrice;
        var panel = ExchangePanel();

        panel.Activation(active: true, pickup.Entity);
        panel.EnvoiTactical();
        Assert.Same(held, range.Launcher._sc_tacticalAbility);
        Assert.Equal(!holdsOne, panel.Entity[3][2].Require<Label>().Text == "Empty");
        Assert.Equal(panel.epicColor, panel.Entity[2][1].Require<Image>().Color);

        host.Seconds(0.5f);
        panel.EnvoiTactical();
        panel.Activation(active: false, tac: null);
        host.Seconds(0.6f);
        Assert.Equal((offered, 0), (range.Launcher._sc_tacticalAbility, wallet.crebuksCount));
        Assert.Same(held, pickup == null ? null : pickup.instantiatedAbility);
        Assert.DoesNotContain(panel.Entity.Children.ToArray(), child => child.Active);
    }

    private TacticalMenu ExchangePanel()
    {
        var panel = new Template(
            "Exchange",
            root =>
            {
                root.AsScreen().AddDimmer();
                root.AddBox().AddButton("Take");
                AddSide(root);
                AddSide(root);
                root.Add<UiGroup>();
                root.Add(new _Sc_tacticalMenuAnimations { myAnimator = root.Add<Animator>() });
                root.Add<TacticalMenu>();
            }
        ).Spawn(Vector2.Zero);
        host.Frames(2);
        return panel.Require<TacticalMenu>();

        static void AddSide(Entity root)
        {
            var side = root.AddBox();
            for (int child = 0; child <= 6; child++)
            {
                if (child is 2 or 4)
                    side.AddText("").Localised();
                else
                    side.AddImage(null);
            }
        }
    }
}
