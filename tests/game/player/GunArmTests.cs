namespace Korvan.Tests;

/// <summary>A Korvan's gun as one of its arms, and the pilot's in his hand.</summary>
public sealed class GunArmTests
{
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    public void AtEveryAimTheGunReplacesTheArmOnItsSideAndLiesAlongItsShots(int hero)
    {
        using var host = new Host();
        var hub = host.StartArena(hero: hero);
        host.BoardKorvan();
        host.Seconds(1.5f);
        Pause.instance.inCombat = true;
        var arm = hub.KorvanBody.Require<GunArm>();

        for (var angle = 0; angle < 360; angle += 20)
        {
            host.Input.MoveMouse(Camera.Main!.WorldToScreen(hub.Position + Maths.Direction(angle) * 25));
            host.Seconds(0.25f);

            var shoulder = arm.Figure.Entity.ToWorld(arm.Figure.PlaceOf(arm.Replaced!));
            Assert.Equal(arm.Pose.GunSide, MathF.Sign(shoulder.X - hub.Position.X));
            Assert.InRange(Vector2.Distance(shoulder, arm.Forearm.Entity.ToWorld(arm.Forearm.Offset)), 2, 3.5f);
            Assert.InRange(arm.Forearm.Offset.Y, -1.5f, 1.5f);
        }

        hub.sc_anim.showGun(show: false);
        host.Frames();
        Assert.Equal((null, false), (arm.Replaced, arm.UpperArm.Active));
    }

    [Fact]
    public void OutOfAFightTheGunIsCarriedLowUntilItFires()
    {
        using var host = new Host();
        var hub = host.StartArena();
        host.BoardKorvan();
        host.Seconds(1.5f);
        var arm = hub.KorvanBody.Require<GunArm>();
        float Rise() => (arm.Forearm.Entity.ToWorld(arm.Forearm.PlaceOf("barrel")) - hub.Position).Y;

        for (var angle = 30; angle <= 150; angle += 60)
        {
            host.Input.MoveMouse(Camera.Main!.WorldToScreen(hub.Position + Maths.Direction(angle) * 25));
            host.Seconds(2.5f);
            Assert.True(Rise() < 1);

            host.Input.Press("Attack");
            host.Seconds(0.3f);
            Assert.True(Rise() > 3);
            host.Input.Release("Attack");
        }
    }

    [Fact]
    public void TheFlashFollowsTheBarrelAsItKicks()
    {
        using var host = new Host();
        var hub = host.StartArena();
        host.BoardKorvan();
        host.Seconds(1.5f);
        var arm = hub.KorvanBody.Require<GunArm>();
        var flash = hub.Gun.Require<Sc_basicAttack>().muzzleSpawnPoint;
        float kick = 0;

        host.Input.Press(MouseButton.Left);
        for (var frame = 0; frame < 60; frame++)
        {
            host.Frames();
            var barrel = arm.Forearm.PlaceOf("barrel");
            var bore = (barrel - arm.Forearm.PlaceOf("weapon")).Angle();
            Assert.Equal(bore, (flash.LocalPosition - barrel).Angle(), tolerance: 4);
            kick = Math.Max(kick, Math.Abs(bore));
        }
        Assert.True(kick > 6);
    }

    [Theory]
    [InlineData(_Sc_SetPilotSkin.RunPilot)]
    [InlineData(_Sc_SetPilotSkin.TutorialPilot)]
    public void AtEveryAimThePilotHoldsHisGunByTheGripOnTheSideOfHisAim(int suit)
    {
        using var host = new Host();
        var hub = host.StartArena();
        _Sc_SetPilotSkin.instance.setSkin(suit);
        var hand = hub.Gun.Parent!.Require<GunHand>();

        for (var angle = 5; angle < 360; angle += 20)
        {
            host.Input.MoveMouse(Camera.Main!.WorldToScreen(hub.Position + Maths.Direction(angle) * 25));
            host.Seconds(0.25f);

            var fist = hand.Fist.Entity.Position;
            var wrist = hand.Sleeve.Entity.ToWorld(new(1.7f, 0));
            var grip = hand.Gun.Entity.ToWorld(hand.Gun.PlaceOf("weapon"));
            Assert.InRange((fist.X - hub.Position.X) * MathF.Sign(Maths.Direction(angle).X), 1, 3);
            Assert.InRange(Vector2.Distance(fist, wrist), 0, 0.1f);
            Assert.InRange(Vector2.Distance(fist, grip), 0, 0.6f);
            Assert.InRange(Vector2.Distance(wrist, hand.Sleeve.Entity.Position), 0.8f, 3.4f);
        }

        hub.sc_anim.showGun(show: false);
        host.Frames();
        Assert.False(hand.Sleeve.Enabled || hand.Fist.Enabled);
    }
}
