namespace Korvan.Game;

/// <summary>A salvo of wall-to-wall beams in scattered directions: warning lines one by one, then the beams in that order.</summary>
public sealed class _Sc_DedavuRandomLasers : Component
{
    private const int OrbScatter = 70;
    private const float OrbRayLength = 500;

    public List<laser> lasers = [];

    /// <summary>The range of each origin's height on its arm, with <see cref="hasRandomPosition"/>.</summary>
    public float maxHeight;
    public float minHeight;
    public bool hasRandomPosition = true;

    /// <summary>Seconds from the start to the first warning.</summary>
    public float startUpSpawn;

    /// <summary>Seconds from a warning to its charge effect.</summary>
    public float startUpFx = 0.5f;

    /// <summary>Seconds from the last warning to the first beam.</summary>
    public float startUpShoot;
    public float delayBetweenRays;
    public LayerMask ldLayer = LayerMask.None;
    public float distance = 500;
    public LineLook redMat = LineLook.Plain;
    public LineLook yellowmat = LineLook.Plain;
    public bool corrupted;
    public bool canBounce;
    public float angleRange = 360;
    public float startingAngle;
    public float angleCorrector;
    public float laserLifetime = 0.3f;
    public bool useBlueLaser;
    public bool useClassicStartUpFx = true;
    public bool useSound;
    public _Sc_audioEvent? shootSound;

    /// <summary>The sound comes with the first warning instead of the first beam.</summary>
    public bool earlySound;

    /// <summary>The shot that carries the salvo. The beams then fan out from the wall ahead of it, and end it.</summary>
    public _Sc_pistolBullet? orbSource;

    private bool canRun;
    private _Sc_CharaHealthOpti? enmSource;
    private Sequence salvo;

    /// <summary>From the start until the last beam has fired.</summary>
    public bool IsUnderWay => salvo.IsRunning;

    public void ManualStart(_Sc_CharaHealthOpti? charaSent)
    {
        enmSource = charaSent ?? Get<_Sc_CharaHealthOpti>();
        for (int i = 0; i < lasers.Count; i++)
        {
            Aim(i);
            PlaceOrigin(lasers[i].laserParent);
        }
        salvo = Run(Salvo());
    }

    /// <summary>Ends the salvo. Beams that were fired live on.</summary>
    public void cancelLasers()
    {
        StopAll();
        for (int i = 0; i < lasers.Count; i++)
            callSign(activate: false, i);
    }

    public void callSign(bool activate, int sentId)
    {
        var beam = lasers[sentId];
        beam.canSign = beam.laserLine.Enabled = activate;
        if (!activate)
            beam.laserLine.SetPoints(Vector2.Zero, Vector2.Zero);
    }

    public void setSignColo(bool goRed, LineRenderer line) => line.Look = goRed ? redMat : yellowmat;

    protected override void OnDeactivated() => cancelLasers();

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        foreach (var beam in lasers)
        {
            if (beam.canSign)
                TraceWarning(beam);
        }
    }

    private void Aim(int index)
    {
        if (orbSource != null)
        {
            var wall = Probe.Ahead(Entity, OrbRayLength, ldLayer);
            var normal = wall ? wall.Normal : -Entity.Right;
            lasers[index].directionParent = normal.Rotated(Rng.Rules.Range(-OrbScatter, OrbScatter));
            return;
        }
        float sector = angleRange / lasers.Count;
        float start = sector * index + startingAngle;
        lasers[index].laserParent.Parent!.Angle =
            Rng.Rules.Range(start + angleCorrector, start + sector) + angleCorrector;
    }

    private void PlaceOrigin(Entity origin)
    {
        if (hasRandomPosition)
            origin.LocalPosition = origin.LocalPosition with { Y = Rng.Rules.Range(minHeight, maxHeight) };
        else
            origin.Position = Position;
    }

    private IEnumerator<Wait> Salvo()
    {
        yield return Wait.Seconds(startUpSpawn);
        if (earlySound)
            PlaySound();
        for (int currentLaser = 0; currentLaser < lasers.Count; currentLaser++)
        {
            Warn(currentLaser);
            yield return Wait.Seconds(currentLaser == lasers.Count - 1 ? startUpShoot : delayBetweenRays);
        }
        if (useSound && !earlySound)
            PlaySound();
        for (int currentLaser = 0; currentLaser < lasers.Count; currentLaser++)
        {
            if (currentLaser > 0)
                yield return Wait.Seconds(delayBetweenRays);
            callSign(activate: false, currentLaser);
            Fire(lasers[currentLaser]);
            if (orbSource != null && currentLaser == Math.Min(1, lasers.Count - 1))
                RunAfter(laserLifetime * (lasers.Count + 1), () => orbSource.launchDestroyBullet("fromDedavuLaser"));
        }
    }

    private void PlaySound() => shootSound.PlayAt(Sc_Cerveau.instance.Position);

    private void Warn(int index)
    {
        canRun = true;
        setSignColo(goRed: false, lasers[index].laserLine);
        callSign(activate: true, index);
        RunAfter(startUpFx, () => PlayCharge(lasers[index].laserParent));
    }

    private void PlayCharge(Entity origin)
    {
        if (useClassicStartUpFx)
            Effects.Play(corrupted ? EffectTags.Enemylaserloop2Corrupted : EffectTags.Enemylaserloop2, origin.Position);
        else
            Effects.PlayAt(EffectTags.MGMLaserChargeShootFx, origin);
    }

    private Vector2 DirectionOf(laser beam) => orbSource != null ? beam.directionParent : beam.laserParent.Right;

    private RayHit Cast(laser beam) => Physics.Ray(beam.laserParent.Position, DirectionOf(beam), distance, ldLayer);

    private RayHit Rebound(laser beam, in RayHit wall) =>
        canBounce
            ? Physics.Ray(wall.Point, Vector2.Reflect(DirectionOf(beam), wall.Normal), distance, ldLayer)
            : default;

    private void TraceWarning(laser beam)
    {
        var wall = Cast(beam);
        if (!wall || wall.HasTag(Tags.Hole))
            return;
        beam.bounceRayOriginSign.Position = wall.Point;
        var rebound = Rebound(beam, wall);
        if (rebound)
            beam.laserLine.SetPoints(beam.laserParent.Position, wall.Point, rebound.Point);
        else
            beam.laserLine.SetPoints(beam.laserParent.Position, wall.Point);
    }

    private void Fire(laser beam)
    {
        var wall = Cast(beam);
        if (!wall)
            return;
        beam.bounceRayOrigin.Position = wall.Point;
        if (Shine(useBlueLaser ? EffectTags.EnemyLaserBlue : EffectTags.EnemyLaser, beam.laserParent, wall.Point))
            _Sc_screenShakeTween.instance.Shake(0.5f, 0.2f);
        var rebound = Rebound(beam, wall);
        if (rebound)
            Shine(EffectTags.EnemyLaser, beam.bounceRayOrigin, rebound.Point);
    }

    private bool Shine(string pool, Entity origin, Vector2 end)
    {
        var shape = Effects.Place(pool, origin.Position)?.Get<_Sc_LaserShapeEnemy>();
        shape?.manualStart(origin, end, enmSource, corrupted, isLenghty: false, duration: 0, targetTransformSent: null);
        return shape != null;
    }

    /// <summary>One beam. Its origin hangs from the arm that aims it, and carries the warning line and two markers.</summary>
    public sealed record laser(Entity laserParent)
    {
        public Vector2 directionParent;
        public bool canSign;

        public LineRenderer laserLine { get; } = laserParent.Require<LineRenderer>();
        public Entity bounceRayOriginSign => laserParent[0];
        public Entity bounceRayOrigin => laserParent[1];
    }
}
