namespace Korvan.Tests;

/// <summary>Abilities against one of Vizav's hands, which stands far from Vizav himself.</summary>
public sealed class BossHandTests : AbilityTest
{
    private readonly BossArena fight;
    private readonly Vector2 spot;

    public BossHandTests()
    {
        fight = new BossArena(host, Vizav.Map).Begin();
        fight.Play("hands", 0);
        host.Until(() => Scene.Find<_Sc_TimeInPortal>() != null);
        fight.Boss.GetInChildren<BehaviourManualTick>()!.Enabled = false;
        spot = Portal.Position = fight.Boss.Position + new Vector2(0, -32);
    }

    private static Entity Portal => Scene.Find<_Sc_TimeInPortal>()!.Entity.Parent!;

    [Theory]
    [InlineData("hammer", 12)]
    [InlineData("sunlance", 18)]
    [InlineData("icefall", 18)]
    [InlineData("katana", 11)]
    [InlineData("scythe", 11)]
    [InlineData("bolas", 14)]
    [InlineData("fire-flask", 14)]
    [InlineData("void-orb", 11)]
    [InlineData("pylon", 6)]
    public void WhatStrikesAHandHurtsVizavAndThenStops(string id, float distance)
    {
        LetHandOut();
        LaunchFrom(distance, id);

        host.Until(() => fight.Health.currentHealth < fight.Health.MaxHealth, seconds: 3);

        Scene.Find<_Sc_TimeInPortal>()!.DesactivateHand(isInstantaneous: true);
        host.Seconds(1);
        Assert.False(fight.Health.isInAoeDmg || fight.Health.isAlreadyInArc);
    }

    [Theory, InlineData("sapper-dash"), InlineData("totem")]
    public void ChargesAndTotemsPassAHandBy(string id)
    {
        LetHandOut();
        host.Walk(Vector2.UnitX);
        LaunchFrom(10, id);
        host.Walk(Vector2.Zero);

        host.Seconds(3);

        Assert.Equal((fight.Health.MaxHealth, 0), (fight.Health.currentHealth, fight.Health.trapsNumber));
    }

    [Fact]
    public void APortalCreepsAfterADecoy()
    {
        Portal.GetInChildren<_Sc_TimeInPortal>()!.maxTimeToSpawn = 10;
        LaunchFrom(20, "decoy");
        var decoy = Scene.Find<_Sc_leurreCerveau>()!;
        host.MovePlayer(spot + new Vector2(25, 0));

        host.Until(() => Portal[HandPortalLayout.Hand].Active, seconds: 5);

        Assert.InRange(Portal.DistanceTo(decoy.Entity), 0, 6);
    }

    private void LetHandOut()
    {
        var timer = Scene.Find<_Sc_TimeInPortal>()!;
        timer.Require<BehaviourManualTick>().Enabled = false;
        timer.canRun = true;
        host.MovePlayer(spot - new Vector2(20, 0));
        host.Until(() => Portal[HandPortalLayout.Hand].Active);

        // The hand would otherwise withdraw before the slower abilities land.
        Portal[HandPortalLayout.Contact].Active = false;
    }

    private void LaunchFrom(float distance, string id)
    {
        host.MovePlayer(spot + new Vector2(-distance, 2));
        host.PointAt(new Vector2(20, 0));
        host.Frames(3);
        var launcher = fight.Arena.Player._sc_tacticalAbilityLauncher;
        launcher.changeAbility(AbilityBook.Named(id).Copy());
        launcher.launchAbility();
    }
}
