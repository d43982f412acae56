using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// Attacks, each behind a wind-up that the player can see.
public sealed partial class Brain
{
    private const float HeldAimSeconds = 0.12f;

    /// <summary>Gathers light at the muzzle. The aim follows the target until just before the end.</summary>
    public Node Tell(float seconds, _Sc_simpleAudioEvent? sound = null)
    {
        var gleam = Body.Aim.AddChild("Tell", new Vector2(Body.Reach, 0)).Off().Charge(FxColor.Hostile, 7, seconds);
        return Showing(
            gleam,
            Sound(sound ?? Sounds.EnemyWindUp),
            Delay(seconds - HeldAimSeconds),
            Locked(Delay(HeldAimSeconds))
        );
    }

    /// <summary>The standard attack: stop, wind up, strike and recover, for as long as the enemy's clips last.</summary>
    public Node Attack(params Node[] strike)
    {
        var recovery = Variables.Float("recoverTime");
        return Sequence([
            Stop(),
            new BDT_getAnimationTime { _RecoverTime = recovery },
            Pose(EnemyStates.Shoot),
            Tell(Body.Look.WindUp),
            Pose(EnemyStates.Recover),
            .. strike,
            Delay(recovery),
        ]);
    }

    /// <summary>Fires guns together, and waits out the first one's burst.</summary>
    public Node Fire(params int[] guns)
    {
        var first = Body.Guns[guns[0]];
        var triggers = guns.Select(gun => new BDT_ShootSelectFire { attackID = gun });
        return first.burst
            ? Sequence([.. triggers, Delay((first.burstNumber - 1) * first.burstDelay)])
            : Sequence([.. triggers]);
    }

    /// <summary>Marks the lane along the aim while the steps run.</summary>
    public Node Lane(float length, float seconds, params Node[] steps) =>
        Showing(
            Body.Aim.AddChild("Lane", new Vector2(Body.Reach - 1, 0))
                .Off()
                .WarningLane(length, Body.Look.Width * 0.7f, seconds),
            steps
        );

    /// <summary>Shows the laser's line, holds it bright and still for a moment, and fires.</summary>
    public Node Laser(float aimSeconds, bool poison = false)
    {
        const float LockSeconds = 0.4f;
        const float TrailingRate = 1.1f;
        var laser = Self.Require<_Sc_enemyLaser>();
        Node beam = Sequence(
            new BDT_launchLaserEnemy { signSetter = true },
            new BDT_launchLaserEnemy { canDot = poison },
            Sound(Sounds.LaserBeam),
            Shake(0.3f),
            Delay(MathF.Max(laser.duration, 0.3f))
        );
        return Finally(
            laser.Cancel,
            new BDT_launchLaserEnemy { signSetter = true, canSign = true },
            Tell(aimSeconds, Sounds.EnemySniperAim),
            Locked(new BDT_launchLaserEnemy { setColour = true }, Delay(LockSeconds)),
            laser is { isLenghty: true, hasATilt: false } ? Creeping(TrailingRate, beam) : Locked(beam)
        );
    }
}
