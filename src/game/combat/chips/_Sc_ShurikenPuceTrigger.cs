namespace Korvan.Game;

/// <summary>The energy blade that spins around a shot at rest, and hurts through that shot's own hit rules.</summary>
public sealed class _Sc_ShurikenPuceTrigger : Component
{
    private static readonly ByElement<string> Bursts = new(
        EffectTags.ShurikenDeathFx,
        EffectTags.ShurikenPoisonDeathFx,
        EffectTags.ShurikenShockDeathFx
    );

    public LineRenderer core = null!;
    public LineRenderer background = null!;
    public LineRenderer eclairs = null!;
    public ByElement<LineLook> glowLooks;
    public ByElement<LineLook> lightningLooks;

    /// <summary>The two ends. The first child of each holds a particle set for each <see cref="Element"/>.</summary>
    public Entity laserOrigin = null!;
    public Entity laserTarget = null!;
    public Curve growCurve = null!;
    public float maxTimeGrowing = 1;
    public float growSpeed = 1;
    public Curve shrinkCurve = null!;
    public float maxTimeShrinking = 1;
    public float shrinkSpeed = 1;
    public float startUpTime = 0.15f;

    /// <summary>How long the blade stays sharp.</summary>
    public float lifeTime = 1;
    public float normalSpeed = 360;
    public float deathSpeed = 720;

    /// <summary>The spacing of the bursts that it leaves.</summary>
    public float minDistFx = 1;

    private _Sc_bulletTrigger? _bulletTrigger;
    private Element element;
    private CurvePlayback growth = null!;
    private CurvePlayback shrinkage = null!;
    private CurvePlayback? thickness;

    private _Sc_RotateParticles Spinner => Entity.Parent!.Require<_Sc_RotateParticles>();

    /// <summary>The trigger of a pooled blade.</summary>
    public static _Sc_ShurikenPuceTrigger On(Entity blade) => blade[1].Require<_Sc_ShurikenPuceTrigger>();

    /// <summary>Readies a blade that hangs on a shot, still hidden.</summary>
    public void manualStart(bool hasFastSpeed)
    {
        StopAll();
        Spinner.speed = hasFastSpeed ? deathSpeed : normalSpeed;
        Spinner.canSpin = true;
        var shot = Entity.GetInParents<_Sc_pistolBullet>()!;
        _bulletTrigger = shot.Entity[ShotLayout.Trigger].Get<_Sc_bulletTrigger>();
        element = shot.Stats.Element;
        background.Look = glowLooks[element];
        eclairs.Look = lightningLooks[element];
        thickness = null;
        SetSharp(false);
        Show(false);
    }

    public void launch() => Run(startUp());

    /// <summary>Blunts the blade, which then shrinks away.</summary>
    public void endShuriken()
    {
        StopAll();
        SetSharp(false);
        if (thickness != shrinkage)
            Play(shrinkage);
    }

    protected override void OnCreated() =>
        (growth, shrinkage) = (
            new(growCurve, maxTimeGrowing, growSpeed),
            new(shrinkCurve, maxTimeShrinking, shrinkSpeed)
        );

    protected override void OnLateFrame()
    {
        if (thickness is not null && !thickness.Advance())
        {
            if (thickness == shrinkage)
                Finish();
            thickness = null;
        }
        Draw(core, 0.7f);
        Draw(background, 1.5f);
        Draw(eclairs, 3);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (_bulletTrigger != null && _bulletTrigger.Entity.ActiveInScene)
            _bulletTrigger.Route(other, fromShuriken: true);
    }

    private IEnumerator<Wait> startUp()
    {
        yield return Wait.Seconds(startUpTime);
        Show(true);
        SetSharp(true);
        Play(growth);
        yield return Wait.Seconds(lifeTime);
        endShuriken();
    }

    private void Play(CurvePlayback curve)
    {
        thickness = curve;
        curve.Rewind();
    }

    private void Draw(LineRenderer line, float width)
    {
        line.SetPoints(laserOrigin.Position, laserTarget.Position);
        if (thickness is not null)
            line.Width = width * thickness.Value;
    }

    private void SetSharp(bool sharp) => Require<EdgeCollider>().Enabled = sharp;

    private void Show(bool shown)
    {
        core.Enabled = background.Enabled = eclairs.Enabled = shown;
        core.Width = background.Width = eclairs.Width = 0;
        foreach (var end in (ReadOnlySpan<Entity>)[laserOrigin, laserTarget])
        {
            end.Active = shown;
            foreach (var particles in end[0].Children)
                particles.Active = shown && particles.SiblingIndex == (int)element;
        }
    }

    private void Finish()
    {
        Spinner.canSpin = false;
        Aftermath.Row(Bursts[element], laserOrigin.Position, laserTarget.Position, minDistFx);
        Show(false);
        Entity.Parent!.Active = false;
    }
}
