/*
 * Chests, an urn and their loot are tried out in a running arena. Place spawns a chest within
 * reach of the player and returns its logic, and Open presses the button and waits for the result.
 * Loot is then counted as pick-ups in the scene, or as scrap in the wallet. Keys, the run's clock
 * and the random source are shared state, so a test sets them before the step that reads them.
 */
namespace Korvan.Tests;

/// <summary>Opening chests.</summary>
public sealed class ChestTests : LootTest
{
    public ChestTests() => host.StartArena();

    private static int ItemsLying => Scene.All<PickUp>().Count;

    [Theory]
    [InlineData("plain", 1)]
    [InlineData("rare", 2)]
    [InlineData("treasure", 2)]
    [InlineData("in time", 1)]
    [InlineData("boss", 1)]
    [InlineData("too late", 0)]
    public void AChestThrowsOutItsLoot(string kind, int items)
    {
        // The clock stands at 60: a limit of 90 is still open and one of 30 has passed. The boss
        // chest also has a limit of 30 but must give its item all the same.
        _Sc_Chronometre.currentTime = 60;
        Place(
            kind switch
            {
                "plain" => Chests.Plain,
                "rare" => Chests.Rare,
                "treasure" => Chests.Treasure,
                "boss" => Chests.AgainstTheClock(30, isBossChest: true),
                _ => Chests.AgainstTheClock(kind == "in time" ? 90 : 30),
            }
        );
        Open();
        Assert.Equal(items, ItemsLying);
    }

    [Fact]
    public void ALockedChestCostsAKey()
    {
        var chest = Place(Chests.Locked);
        Open();
        Assert.Equal((false, SystemMessage.NoKey), (chest.alreadyOpen, Message));

        // The refused attempt left the chest closed, so the same chest can be tried again; opening
        // it uses up the one key.
        _Sc_KeysInventory.instance.addkey();
        Open();
        Assert.Equal((2, 0), (ItemsLying, _Sc_KeysInventory.instance.keysNumber));
    }

    [Fact]
    public void SomethingElseLeavingReachDoesNotLoseTheChest()
    {
        var chest = Place(Chests.Plain);
        ((ItemPickUp)Lay(EffectTags.KeyPickUp)).DestroyObj();
        Open();
        Assert.True(chest.alreadyOpen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AChallengeChestOpensOnlyAfterAFightWonInTime(bool won)
    {
        var chest = Place(Chests.Challenge(seconds: 3));
        Open();
        Assert.True(chest.timerOn);
        if (won)
            chest.S102EndCombat();
        // Opening took 1.6 of the 3 seconds, so a win reported above is in time. Four more seconds
        // run the timer out for a fight that was not won.
        host.Seconds(4);
        Open();
        Assert.Equal((won ? 3 : 0, !won), (ItemsLying, chest.IsDestroyed));
    }

    [Fact]
    public void AnUrnBreaksAtATouchAndSpillsFourCoinsAtMost()
    {
        Rng.Rules.Pinned = 0.45f;
        var urn = Coins
            .Urn("props/urn")
            .With(root => root.Require<_Sc_spawnMoney>().maxLootNumber = 20)
            .Spawn(new Vector2(20, 0));
        host.Seconds(1);
        host.MovePlayer(urn.Position);
        host.Seconds(0.1f);
        // The player goes back to the origin, 20 units away, before the coins are counted.
        host.MovePlayer(Vector2.Zero);
        host.Seconds(1);

        Assert.Equal((true, 4), (urn.IsDestroyed, Scene.All<_Sc_moneyPickUp>().Count));
    }

    [Fact]
    public void ShootingAChestLeavesScrap()
    {
        var chest = Chests.LogicOf(Chests.Plain.Spawn(new Vector2(20, -1)));
        host.PointAt(chest.Position);
        host.Input.Press("Attack");
        host.Until(() => chest.IsDestroyed);
        // The wallet is read rather than the ground, so the scrap needs this time to be collected.
        host.Seconds(3);
        Assert.InRange(Wallet.ferailleCount, 3, 4);
    }

    private _Sc_Chest Place(Template chest)
    {
        var root = chest.Spawn(new Vector2(0, 4));
        // A few frames let the player's reach register the chest before a test presses the button.
        host.Frames(4);
        return Chests.LogicOf(root);
    }

    private void Open()
    {
        Press();
        host.Seconds(1.6f);
    }
}
