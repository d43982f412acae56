/*
 * Checks that a special room keeps its state when the pilot goes off in the middle of it, recycles
 * an offer or boards the Korvan. Each test wraps the host and a room code in a Visit, steers the
 * pilot through it, and then compares items, health or IsOpen with what the interruption should
 * leave. xUnit makes a new instance for each case, so no two cases share a host.
 */
namespace Korvan.Tests;

/// <summary>Special rooms that are left half-way, recycled from, or used from the Korvan.</summary>
public sealed class InterruptedVisitTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("s101", false)]
    [InlineData("s104", true)]
    public void OffersWaitForAPlayerWhoLeavesAndRecyclingOneCountsAsTakingIt(string code, bool startsFight)
    {
        var visit = new Visit(host, code);
        visit.AwaitItems();
        var offers = visit.Items;
        visit.StandAt(offers[0], distance: 1);
        visit.Leave(seconds: 2);
        Assert.Equal(offers, visit.Items);
        int crebuks = _Sc_moneyManager.instance.crebuksCount;

        visit.StandAt(offers[0], distance: 1);
        host.Hold("Recycle");
        host.Seconds(0.5f);

        Assert.True(_Sc_moneyManager.instance.crebuksCount > crebuks);
        Assert.Empty(visit.Items);
        // IsOpen tells the two rooms apart: recycling in s104 must shut the room, as taking its
        // item would, while s101 stays open.
        Assert.Equal(startsFight, !visit.IsOpen);
    }

    [Theory]
    [InlineData("s202")]
    [InlineData("s208")]
    [InlineData("s303")]
    [InlineData("s305")]
    [InlineData("s306")]
    public void AFightWaitsForAPlayerWhoHasWalkedOutAndBeenHurt(string code)
    {
        var visit = Visit.Using(host, code);
        visit.Leave(seconds: 3);
        // Read after the room was used and left, so a heart that using it may have cost is not
        // counted; the hit must then take exactly one.
        int hearts = visit.Health.CurrentHealth;
        visit.Health.DealDamage(new PilotHit { onlyHealthDamage = true, goesThroughDash = true });
        Assert.Equal(hearts - 1, visit.Health.CurrentHealth);
        Assert.True(visit.IsOpen);

        visit.WalkAway();
        Assert.False(visit.IsOpen);
        visit.Win();

        Assert.True(visit.IsOpen);
    }

    [Theory]
    [InlineData("s201")]
    [InlineData("s204")]
    [InlineData("s205")]
    [InlineData("s209")]
    [InlineData("s301")]
    public void ASetPieceIgnoresPressesFromElsewhereAndAnswersOnReturn(string code)
    {
        var visit = new Visit(host, code);
        var piece = visit.The<SetPiece>();
        bool WasUsed() => !piece.canInteract || visit.Player.stunned;
        visit.StandAt(piece);
        visit.Leave(seconds: 0.5f);
        visit.Press();
        Assert.False(WasUsed());

        visit.Use(piece);

        Assert.True(WasUsed());
    }

    [Theory]
    [InlineData("s204")]
    [InlineData("s205")]
    [InlineData("s301")]
    public void AMachineOpensItsMenuForAPlayerWhoHasMovedOn(string code)
    {
        var visit = Visit.Using(host, code);

        visit.Leave(seconds: 4);

        Assert.True(Pause.instance.inAMenu);
    }

    [Fact]
    public void TheCoinIdolBreaksAndPaysBehindAPlayerWhoLeaves()
    {
        var visit = new Visit(host, "s109");
        var idol = visit.The<_Sc_ldo_S109>();
        idol.hitPoint = 2;
        for (int hit = 0; hit < 2; hit++)
        {
            visit.WalkAway();
            idol.onLdoSpeHit();
            visit.Leave(seconds: 1.2f);
        }

        // The variable still holds the object it was given, so this needs the overloaded == that
        // reports a destroyed object as null; Assert.Null would test the bare reference.
        Assert.True(idol == null);
        Assert.Contains(Effects.Pool(EffectTags.NanitePickUp)!.pooledObjects, coin => coin.Active);
    }

    [Fact]
    public void TheMagpieDoesNotComeBackForASecondVisit()
    {
        var visit = FoundryRoomScenarios.MagpieAbout(host);
        Assert.False(visit.IsOpen);
        visit.Win();
        visit.Leave(seconds: 2);
        // Read two seconds after the win, so that loot added on the return would show as a
        // difference.
        var loot = visit.Items;

        visit.WalkAway();
        host.Seconds(1);

        Assert.Equal(loot, visit.Items);
        Assert.Empty(visit.Enemies);
        Assert.True(visit.IsOpen);
    }

    [Theory]
    [InlineData("s103", 0, 0, 1)]
    [InlineData("s107", 0, 0, 0)]
    [InlineData("s201", 0, 0, 0)]
    [InlineData("s202", -1, 0, 0)]
    [InlineData("s209", -1, 1, 0)]
    public void ASetPieceAnswersAPlayerWhoBoardsTheKorvanBeforeIt(string code, int hearts, int shields, int items)
    {
        var visit = new Visit(host, code);
        var (piece, pilot) = (visit.The<SetPiece>(), visit.Health);
        // Hearts and shields are changes added to what the pilot has before the press, while items
        // is the full count expected in the room. For s209 a pilot with 4 hearts and 0 shields
        // must end on (3, 1, 0).
        var owed = (pilot.CurrentHealth + hearts, pilot.currentShield + shields, items);
        visit.StandAt(piece);
        host.BoardKorvan();
        host.Seconds(1.5f);

        visit.Press();
        Assert.True(!piece.canInteract || visit.Player.stunned);
        host.Seconds(3);

        Assert.True(visit.Player.sc_switch.IsKorvan);
        Assert.Equal(owed, (pilot.CurrentHealth, pilot.currentShield, visit.Items.Count));
    }
}
