namespace Korvan.Game;

/// <summary>The end of a shuriken: warning lines that turn red, and then beams along them to the walls.</summary>
public sealed class _Sc_VirivavoShurikenLaser : Component
{
    /// <summary>The origin and direction of each beam. Its first child carries the warning line.</summary>
    public List<Entity> lasers = [];

    public float startUpSpawn;
    public float startUpShoot;
    public float redDuration;
    public float shootLifetime;
    public float startUpFx = 0.5f;
    public float delayFxOnShuriken = 0.5f;
    public LayerMask ldLayer = LayerMask.None;
    public float distance = 500;
    public LineLook redMat = null!;
    public LineLook yellowmat = null!;
    public bool isBlueType = true;

    public _Sc_pistolBullet? source;

    private _Sc_CharaHealthOpti? enmSource;

    private readonly List<_Sc_LaserShapeEnemy> lasersSpawned = [];
    private bool canSign;
    private Sequence attack;

    /// <summary>A shuriken fires once, however many things end it.</summary>
    public void ManualStart(_Sc_CharaHealthOpti? _charaSent, Entity? target = null)
    {
        if (attack.IsRunning)
            return;

        enmSource = _charaSent ?? Get<_Sc_CharaHealthOpti>();
        foreach (var laserParent in lasers)
            laserParent.Position = Position;
        attack = Run(Attack());
    }

    public void callSign(bool activate)
    {
        canSign = activate;
        foreach (var laserParent in lasers)
        {
            var line = WarningOf(laserParent);
            line.Enabled = activate;
            if (!activate)
                line.SetPoints(Vector2.Zero, Vector2.Zero);
        }
    }

    public void cancelLaser()
    {
        StopAll();
        callSign(activate: false);
        foreach (var beam in lasersSpawned)
            beam.cancelLaser();
        lasersSpawned.Clear();
    }

    protected override void OnDeactivated()
    {
        callSign(activate: false);
        lasersSpawned.Clear();
    }

    protected override void OnFrame()
    {
        if (!canSign)
            return;

        foreach (var laserParent in lasers)
        {
            var hit = Probe.Ahead(laserParent, distance, ldLayer);
            if (hit && !hit.HasTag(Tags.Hole))
                WarningOf(laserParent).SetPoints(laserParent.Position, hit.Point);
        }
    }

    private static LineRenderer WarningOf(Entity laserParent) => laserParent[0].Require<LineRenderer>();

    private IEnumerator<Wait> Attack()
    {
        yield return Wait.Seconds(startUpSpawn);
        Colour(yellowmat);
        callSign(activate: true);
        RunAfter(startUpFx, Charge);
        yield return Wait.Seconds(startUpShoot);
        Colour(redMat);
        yield return Wait.Seconds(redDuration);
        Effects.Play(EffectTags.ZibalShurikenLaserStartOnShurikenFx, Position);
        yield return Wait.Seconds(delayFxOnShuriken);

        _Sc_screenShakeTween.instance.Shake(0.15f, 1.5f);
        callSign(activate: false);
        foreach (var laserParent in lasers)
            Fire(laserParent);
        Entity.Parent?.Find(ShotLayout.ShurikenVisual)?.Active = false;
        yield return Wait.Seconds(shootLifetime);

        lasersSpawned.Clear();
        if (source != null)
            source.launchDestroyBullet("fromMaghShurLaser");
    }

    private void Colour(LineLook look)
    {
        foreach (var laserParent in lasers)
            WarningOf(laserParent).Look = look;
    }

    private void Charge()
    {
        foreach (var laserParent in lasers)
            Effects.Play(EffectTags.Enemylaserloop2, laserParent.Position);
    }

    private void Fire(Entity laserParent)
    {
        var hit = Probe.Ahead(laserParent, distance, ldLayer);
        string pool = isBlueType ? EffectTags.EnemyLaserBlue : EffectTags.EnemyLaser;
        if (!hit || Effects.Place<_Sc_LaserShapeEnemy>(pool, laserParent.Position) is not { } beam)
            return;

        lasersSpawned.Add(beam);
        beam.manualStart(
            laserParent,
            hit.Point,
            enmSource,
            canDotSent: false,
            isLenghty: false,
            0,
            targetTransformSent: null
        );
    }
}
