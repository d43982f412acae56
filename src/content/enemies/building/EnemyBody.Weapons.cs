namespace Korvan.Content;

// The weapons and warnings that a kind may add.
public sealed partial class EnemyBody
{
    private const float LaserReach = 260;

    public List<_Sc_attkEnnemy> Guns { get; } = [];

    /// <summary>How far from the middle shots and beams start.</summary>
    public float Reach => Look.Width / 2 + 1;

    /// <summary>Adds a gun to the root, with five muzzles fanned around the aim.</summary>
    public _Sc_attkEnnemy AddGun(Volley volley)
    {
        var gun = volley.Mount(Root, Aim, Reach);
        (gun.attackID, gun.isBoss, gun._enemiState) = (Guns.Count, Health.isBoss, State);
        volley.Tune?.Invoke(gun);
        Guns.Add(gun);
        return gun;
    }

    /// <summary>Adds a laser along the aim. It lasts if given seconds, and sweeps towards the player if given degrees.</summary>
    public _Sc_enemyLaser AddLaser(float seconds = 0, float sweep = 0, bool blue = false)
    {
        const float PauseBeforeSweep = 0.2f;
        State.hasAttackLoop = seconds > 0;
        if (sweep > 0)
        {
            float time = seconds - PauseBeforeSweep;
            Aim.Add(
                new _Sc_RotateOverTime
                {
                    speed = 1,
                    maxTime = time,
                    _speedCurve = Curve.Linear((0, 0), (time / 2, 2 * sweep / time), (time, 0)),
                }
            );
        }
        return Root.Add(
            new _Sc_enemyLaser
            {
                spawnPoint = Aim.AddChild("Lens", new Vector2(Reach - 1, 0)),
                ldLayer = Masks.EnemyLaser,
                distance = LaserReach,
                isBlueType = blue,
                signLine = Marker.AddChild("Warning line").Add(WarningLine()),
                redMat = BeamLooks.Aiming,
                violetMat = BeamLooks.Firing,
                isLenghty = seconds > 0,
                duration = seconds,
                targetTransform = Marker.AddChild("Beam end"),
                hasATilt = sweep > 0,
                delayBeforeTilt = PauseBeforeSweep,
                middlePoint = Marker.AddChild("Beam middle"),
                playerIndicator = Marker.AddChild("Player mark"),
            }
        );
    }

    /// <summary>Adds a line that shows the aim up to the next wall.</summary>
    public _Sc_LineRendererSign AddAimLine(ChildPath place)
    {
        var line = Root.Ensure(place, "Aim line").AsWarningLine(width: 0.8f);
        (line.naturakSpawnPoint, line.spawnPoint) = (false, Aim);
        return line;
    }

    /// <summary>Adds the ring that marks the ground about to be struck.</summary>
    public _Sc_tambourinSignAnimator AddSign(Entity sign, float size)
    {
        sign.LocalPosition = Feet / 2;
        var picture = Art.Sprite("fx/warning-zone");
        var ring = sign.Add(
            new SpriteRenderer
            {
                Sprite = picture,
                Size = picture.SizeAtWidth(1.08f * size),
                SortingLayer = SortingLayer.Ground,
                SortingOrder = WarningClip.WarningOrder,
                Enabled = false,
            }
        );

        InSight.MarkWarning(sign, size, ring);
        var states = Controllers
            .FollowBools("idle", "start", "death")
            .With("idle", ring.Opacity((0, 1), (0.01f, 1)))
            .With("start", ring.Opacity((0, 0), (0.2f, 1)))
            .With("death", ring.Opacity((0, 1), (0.2f, 0)));
        sign.Add(new Animator { Controller = states, Enabled = false });
        return sign.Add(
            new _Sc_tambourinSignAnimator
            {
                originalScale = Vector2.One,
                totalTime = 0.25f,
                growthCurve = Curve.Smooth((0, 0.4f), (0.25f, 1)),
            }
        );
    }

    /// <summary>Ways to go, spread evenly all round, each with a marker at that distance.</summary>
    public List<Heading> Compass(int ways, float distance)
    {
        var rose = Marker.AddChild("Compass");
        return
        [
            .. Enumerable
                .Range(0, ways)
                .Select(way =>
                {
                    var end = AddSpoke(rose, 360f / ways * way, distance);
                    return new Heading(end.Parent!, end, (way + ways / 2) % ways);
                }),
        ];
    }

    private static LineRenderer WarningLine() =>
        new()
        {
            Look = BeamLooks.Aiming,
            Width = 0.8f,
            SortingLayer = SortingLayer.Ground,
            Enabled = false,
        };
}
