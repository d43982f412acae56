namespace Korvan.Tests;

/// <summary>Walking and dashing.</summary>
public sealed class MotionTests : PlayerFixture
{
    private static Body Body => Hub.Require<Body>();

    [Fact]
    public void ThePilotStartsAndStopsQuicklyAndMovesEvenly()
    {
        Host.Walk(new(1, 0));
        Host.Seconds(0.17f);
        Assert.InRange(Body.Velocity.X, 0.9f * Balance.Motion.PilotSpeed, Balance.Motion.PilotSpeed + 0.1f);

        Host.Seconds(0.3f);
        for (var frame = 0; frame < 12; frame++)
        {
            var before = Hub.Position.X;
            Host.Frames();
            Assert.Equal(Balance.Motion.PilotSpeed * Time.Delta, Hub.Position.X - before, 0.01f);
        }

        Host.Walk(Vector2.Zero);
        Host.Seconds(0.17f);
        Assert.True(Body.Velocity.X < 0.1f * Balance.Motion.PilotSpeed);
    }

    [Fact]
    public void ADashCoversTwoToThreeBodyLengthsInEachOfEightDirections()
    {
        var start = Hub.Position;
        foreach (var octant in DashOctant.All)
        {
            Physics.Teleport(Hub.Entity, start);
            Dash(octant.Direction);
            Host.Until(() => !Hub.sc_dash.inCD);
            var way = Hub.Position - start;
            Assert.InRange(way.Length(), 16, 24);
            Assert.Equal(0, Maths.DeltaAngle(octant.Angle, way.Angle()), 0.5f);
        }
    }

    [Fact]
    public void TheFigurePlaysWhatThePilotDoes()
    {
        var rig = Hub.sc_anim.Figure.Rig;
        Host.Walk(new(1, 0));
        Host.Frames(3);
        Assert.Equal("movement", rig.Track.Clip!.Name);
        Dash(new(0, 1));
        Host.Frames(2);
        Assert.Equal(("dash", RigView.Back), (rig.Track.Clip!.Name, rig.View));
        Host.Seconds(0.4f);
        Assert.Equal("idle", rig.Track.Clip!.Name);
    }

    [Fact]
    public void TheSappersDashCarriesThePilotThroughAnEnemyUnhurt()
    {
        var start = Hub.Position;
        Hub._sc_tacticalAbilityLauncher.changeAbility(AbilityBook.Named("sapper-dash").Copy());
        Host.Walk(new(1, 0));
        Host.Frames();

        Hub.AbilityButtonDown();
        Host.Until(() => !Pilot.isInvincible);

        Assert.InRange(Hub.Position.X - start.X, 12, 24);
    }

    [Fact]
    public void ADashStopsAtAThinWall()
    {
        var wall = Host.Spawn(new BoxCollider { Size = new(0.2f, 60) }, Hub.Position + new Vector2(6, 0));
        wall.Entity.Layer = Layers.LdObject;
        Dash(new(1, 0));
        Host.Seconds(0.5f);
        Assert.InRange(wall.Position.X - Hub.Position.X, 1, 2.5f);
    }

    [Fact]
    public void TheMouseAimsAtOnceAndTheStickSlowsOverAnEnemy()
    {
        Host.PointAt(new(0, 15));
        Host.Frames();
        Assert.Equal(90, Hub.Gun.Angle, 2f);

        var enemy = Host.SpawnDummy(Hub.Position + new Vector2(-20, 0));
        var aim = Hub.sc_gunRotationList[Sc_Switch.Pilot];
        var freeSpeed = aim.turnSpeednew;
        Host.Input.Device = InputDevice.Pad;
        Host.Input.SetAxes("AimH", "AimV", new(-1, 0));
        Host.Seconds(0.8f);
        Assert.Equal(180, Hub.Gun.Angle, 1f);
        Assert.Equal(aim.turnSpeedAssist, aim.turnSpeednew);

        enemy.Entity.Active = false;
        Host.Frames();
        Assert.Equal(freeSpeed, aim.turnSpeednew);
    }

    [Fact]
    public void TheAimLineShowsOnlyInAFightWhileTheStickIsHeld()
    {
        Host.SpawnDummy(Hub.Position + new Vector2(-20, 0));
        var aim = Hub.sc_gunRotationList[Sc_Switch.Pilot];
        var line = aim.laserLineRenderer!;
        (aim.canShow, Host.Input.Device) = (true, InputDevice.Pad);
        Host.Input.SetAxes("AimH", "AimV", new(-1, 0));
        Host.Seconds(0.8f);
        Assert.False(line.Enabled);

        StartCombat();
        Host.Frames();
        Assert.True(line.Enabled);
        Assert.InRange(aim.endPosition.X - Hub.Position.X, -20, -14);

        Host.Input.SetAxes("AimH", "AimV", Vector2.Zero);
        Host.Frames(2);
        Assert.False(line.Enabled);
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("A032", 2)]
    public void DashesInARowAreLimited(string passives, int allowed)
    {
        Learn(passives);
        foreach (var way in (int[])[1, -1])
        {
            Host.Until(() => !Hub.sc_dash.inCD);
            var dashes = 0;
            for (var attempt = 0; attempt < 3; attempt++)
            {
                Hub.StopDash();
                Hub.DashButtonDown(new(way, 0));
                dashes += Hub.sc_dash.dashing ? 1 : 0;
            }
            Assert.Equal(allowed, dashes);
        }
    }

    [Fact]
    public void ANewDashLetsTheDodgeWindowAndTheColliderResetFinish()
    {
        Learn("A032");
        Dash(new(1, 0));
        Host.Until(() => !Hub.sc_dash.inCD);
        Hub.lastDamageSource = Hub.Entity;
        Dash(new(-1, 0));
        Hub.sc_dash.setDashReussis();
        Host.Until(() => Hub.isClipping);
        Hub.lastDamageSource = null;
        Hub.DashButtonDown(new(1, 0));
        Host.Seconds(1.1f);
        Assert.False(Hub.sc_dash.dashReussis);
        Assert.False(Hub.isClipping);
        Assert.True(Hub.PilotBody[BodyLayout.HitCollider].Require<BoxCollider>().Enabled);
    }

    [Fact]
    public void A031ChargesWithoutDisturbingADashAndFiresAlongTheNext()
    {
        Dash(new(1, 0));
        Hub._sc_playerPassiveStats.unlockPassive(Passive.AttackBranch, Passive.A031, isForced: false);
        Host.Seconds(1);
        Assert.False(Hub.sc_dash.inCD || Hub.sc_dash.dashing || Pilot.isInvincible);

        Host.Until(() => Hub.sc_dash.A031Ready);
        StartCombat();
        Dash(new(-1, 0));
        Assert.Equal(180, Assert.Single(Shots).Entity.Angle, 0.1f);
    }

    [Fact]
    public void SpeedBonusesCompoundAndRunOut()
    {
        Learn("A015 E012 A022");
        Pilot.DealDamage();
        Pilot.isInvincible = true;
        Pilot.DealDamage();
        Assert.Equal(3.9f, Hub.sc_movement.moveSpeed / Balance.Motion.PilotForce, 0.001f);
        Host.Seconds(3.3f);
        Assert.Equal(1.3f, Hub.sc_movement.moveSpeed / Balance.Motion.PilotForce, 0.001f);
    }

    [Fact]
    public void AStunRefusesInputAndIsNotReplaced()
    {
        var start = Hub.Position;
        Hub.Stun(0.5f);
        Hub.Stun(3);
        Host.Walk(new(1, 0));
        Host.Input.Press("Attack");
        Host.Seconds(0.4f);
        Assert.Equal(start, Hub.Position);
        Assert.Empty(Shots);
        Host.Seconds(0.2f);
        Assert.NotEmpty(Shots);
    }
}
