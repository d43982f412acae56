using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// Attacks, each behind a wind-up that the player can see.
public sealed partial class Brain
{
    private const float HeldAimSeconds = 0.12f;

    /// <summary>A lane is made to outlast its wind-up by this, so that it does not fade just before the attack.</summary>
    private const float LaneFadeSeconds = 0.3f;

    /// <summary>Gathers light at the muzzle. The aim follows the target until just before the end.</summary>
    public Node Tell(float seconds, _Sc_simpleAudioEvent? sound = null)
    {
        Body.CheckWindUp(seconds);
        return Gleam(seconds, sound);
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

    /// <summary>Fires a gun's burst, and breaks it off when the muzzle swings into a wall.</summary>
    public Node FireUntilBlocked(int gun)
    {
        var blocked = new BDT_CollisionDetector
        {
            spawnPoint = Body.Aim,
            laserRange = 2 * Body.Reach,
            myLayerMask = Masks.Walls,
            tagToDetect = Tags.Wall,
        };
        Node Silence(bool silent) =>
            new BDT_shootCancel
            {
                useID = true,
                attackID = gun,
                killBurst = silent,
            };
        return Sequence(Silence(false), Race(Fire(gun), Sequence(UntilSuccess(blocked), Silence(true))));
    }

    /// <summary>Draws one of the attacks by weight, never the same three times running.</summary>
    public Node Weighted(params (float Weight, Node Attack)[] attacks) =>
        Chosen(
            new()
            {
                actionTable = [.. attacks.Select((attack, id) => new WeightedAction(id, attack.Weight))],
                useMaxNumberOfUse = true,
                maxUseTime = 2,
            },
            moderated: false,
            attacks.Select(attack => attack.Attack)
        );

    /// <summary>Draws one of the attacks at random, but first any that has been passed over twice.</summary>
    public Node Varied(params Node[] attacks)
    {
        Self.Add(
            new _Sc_AttackProbabilityModerator
            {
                mode = 1,
                unuseCap = 1,
                actionTable = [.. attacks.Select((_, id) => new AttackOption(id))],
            }
        );
        return Chosen(new(), moderated: true, attacks);
    }

    /// <summary>Squashes and stretches the body by a share of its size.</summary>
    public Node Jolt(float wider, float taller) =>
        new BDT_PunchScale
        {
            Skeleton_ = Body.Skeleton,
            scaleMultiplier = new(wider, taller),
            duree = 0.25f,
        };

    /// <summary>Marks the lane along the aim while the steps run.</summary>
    public Node Lane(float length, float seconds, params Node[] steps)
    {
        Body.CheckWindUp(seconds);
        return Showing(
            Body.Aim.AddChild("Lane", new Vector2(Body.Reach - 1, 0))
                .Off()
                .WarningLane(length, Body.Look.Width * 0.7f, seconds + LaneFadeSeconds),
            steps
        );
    }

    /// <summary>Shows the laser's line, holds it bright and still for a moment, and fires.</summary>
    public Node Laser(float aimSeconds, bool poison = false, float lockSeconds = 0.4f)
    {
        const float TrailingRate = 1.1f;
        Body.CheckWindUp(aimSeconds + lockSeconds);
        var laser = Self.Require<_Sc_enemyLaser>();
        Node beam = Sequence(
            new BDT_launchLaserEnemy { signSetter = true },
            new BDT_launchLaserEnemy { canDot = poison },
            Succeed(new BDT_DetectLoop(), Pose(EnemyStates.AttackLoop)),
            Sound(Sounds.LaserBeam),
            Shake(0.3f),
            Delay(MathF.Max(laser.duration, 0.3f))
        );
        return Finally(
            laser.Cancel,
            new BDT_launchLaserEnemy { signSetter = true, canSign = true },
            Gleam(aimSeconds, Sounds.EnemySniperAim),
            Locked(new BDT_launchLaserEnemy { setColour = true }, Delay(lockSeconds)),
            laser is { isLenghty: true, hasATilt: false } ? Creeping(TrailingRate, beam) : Locked(beam)
        );
    }

    private Node Gleam(float seconds, _Sc_simpleAudioEvent? sound)
    {
        var gleam = Body
            .Aim.AddChild("Tell", new Vector2(Body.Reach, 0))
            .Off()
            .Glow(FxColor.Hostile, 9)
            .Glow(FxColor.Hostile, 20, SortingLayer.Background)
            .Charge(FxColor.Hostile, 12, seconds);
        return Showing(
            gleam,
            Sound(sound ?? Body.WindUpSound),
            Delay(seconds - HeldAimSeconds),
            Locked(Delay(HeldAimSeconds))
        );
    }

    private Node Chosen(_Sc_RandomActionChances chances, bool moderated, IEnumerable<Node> attacks)
    {
        var (drawn, current) = (Variables.Int("drawnAttack"), Variables.Int("attackState"));
        return Sequence(
            new BDT_RandomAttackModeration
            {
                _randomAttk = Self.Add(chances),
                useModerator = moderated,
                action = drawn,
            },
            new BDT_setAttkState
            {
                currentState = current,
                randomState = drawn,
                isRandom = true,
            },
            Selector([
                .. attacks.Select(
                    (attack, id) =>
                        Sequence(new BDT_CheckAttkState { currentState = current, desiredState = id }, attack)
                ),
            ])
        );
    }
}
