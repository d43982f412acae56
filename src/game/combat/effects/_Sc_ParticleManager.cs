namespace Korvan.Game;

/// <summary>The root of a pooled effect: plays its direct children, and returns to its pool when the longest is over.</summary>
public sealed partial class _Sc_ParticleManager : Component
{
    private const float SlowSpeed = 0.7f;
    private const float ShakeDelay = 0.1f;

    /// <summary>Give the root its first scale back at the end.</summary>
    public bool useScale = true;

    /// <summary>At each start every emitter draws its own scale, from <see cref="minScale"/> to <see cref="maxScale"/>.</summary>
    public bool hasRandomScale;
    public float minScale = 0.25f;
    public float maxScale = 1.5f;

    /// <summary>Scales the emitters from the next start on.</summary>
    public float sizeMultiplier = 1;

    /// <summary>Seconds from a start to the end: that of the longest emitter, and 0 without one.</summary>
    private float lifeTime;

    /// <summary>Seconds left.</summary>
    private float counter;

    private readonly List<(Emitter Emitter, Vector2 scale, float baseSimSpeed)> particleList = [];
    private readonly List<_Sc_MoveObject> moveObjects = [];
    private readonly List<_Sc_LightIntensityCurve> lightList = [];
    private Vector2 startScale;
    private bool intited;

    public void manualStart(bool isSlow = false)
    {
        if (PlayerXP.ParticlesDisabled)
        {
            Stop();
            return;
        }
        Init();
        counter = lifeTime;
        foreach (var (emitter, scale, _) in particleList)
        {
            emitter.Entity.LocalScale =
                sizeMultiplier * (hasRandomScale ? new(Rng.Visual.Range(minScale, maxScale)) : scale);
            if (isSlow)
                emitter.SimulationSpeed *= SlowSpeed;
            emitter.Play();
        }
        foreach (var mover in moveObjects)
            mover.manualStart();
        foreach (var light in lightList)
        {
            light.Entity.Active = true;
            light.launchIntensityAnimation();
        }
    }

    /// <summary>Ends the effect at once and returns it to its pool.</summary>
    public void endLifeTimeNow()
    {
        foreach (var light in lightList)
            light.Entity.Active = false;
        Stop();
        foreach (var (emitter, _, baseSimSpeed) in particleList)
            emitter.SimulationSpeed = baseSimSpeed;
        if (useScale && intited)
            Entity.LocalScale = startScale;
        Entity.Active = false;
    }

    /// <summary>Ends the emission. Living particles finish, and the effect stays until its time is up.</summary>
    public void Stop()
    {
        foreach (var (emitter, _, _) in particleList)
            emitter.Stop();
    }

    public void SetNewSize(float newSize) => sizeMultiplier = newSize;

    /// <summary>Shakes the screen a moment later.</summary>
    public void callScrrenshake() =>
        RunAfter(ShakeDelay, static () => _Sc_screenShakeTween.instance.Shake(0.2f, 2.75f));

    protected override void OnCreated() => Init();

    protected override void OnFrame()
    {
        if (counter > 0)
        {
            counter -= Time.Delta;
            return;
        }
        counter = lifeTime;
        endLifeTimeNow();
    }

    private void Init()
    {
        if (intited)
            return;
        intited = true;
        startScale = Entity.LocalScale;
        lifeTime = 0;
        foreach (var child in Entity.Children)
        {
            if (child.Get<Emitter>() is { } emitter)
            {
                particleList.Add((emitter, child.LocalScale, emitter.SimulationSpeed));
                lifeTime = MathF.Max(lifeTime, emitter.MaxLifetime);
            }
            if (child.Get<_Sc_MoveObject>() is { } mover)
                moveObjects.Add(mover);
            if (child.Get<_Sc_LightIntensityCurve>() is { } light)
                lightList.Add(light);
        }
        counter = lifeTime;
    }
}
