namespace Korvan.Engine;

/// <summary>Throws out particles, in a burst or steadily. Lengths are in its object's units, so scaling that scales the effect.</summary>
public sealed partial class Emitter : Renderer
{
    private const int MaxParticles = 512;

    private Particle[] particles = [];
    private Vector2 lastPosition;
    private float elapsed;
    private float owed;
    private bool hasBurst;

    public Emitter() => SortingLayer = SortingLayer.FX;

    /// <summary>Particles thrown at once when it plays.</summary>
    public int Burst { get; set; }

    /// <summary>Particles a second after that, for <see cref="Duration"/>.</summary>
    public float Rate { get; set; }

    /// <summary>Particles for each unit that its object moves, for <see cref="Duration"/>.</summary>
    public float RateOverDistance { get; set; }

    /// <summary>Seconds for which the rates apply; by default until it is stopped.</summary>
    public float Duration { get; set; } = float.PositiveInfinity;

    /// <summary>The burst does not die, but stays as at the end of its life until the emitter is stopped.</summary>
    public bool Holds { get; set; }

    public float Delay { get; set; }

    public bool PlayOnEnable { get; set; } = true;

    public float SimulationSpeed { get; set; } = 1;

    public bool RealTime { get; set; }

    /// <summary>Particles stay where they were born instead of following the object.</summary>
    public bool WorldSpace { get; set; }

    public Between Lifetime { get; set; } = 0.5f;

    public Between Speed { get; set; }

    /// <summary>The middle of the fan of directions, in degrees from the object's right.</summary>
    public float Direction { get; set; }

    /// <summary>The fan's whole width in degrees. A burst shares it out evenly.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>How far along its direction a particle starts.</summary>
    public Between Radius { get; set; }

    /// <summary>The size of a box in which particles start, besides <see cref="Radius"/>.</summary>
    public Vector2 Area { get; set; }

    /// <summary>The width of a particle's picture.</summary>
    public Between Size { get; set; } = 1;

    public Between Angle { get; set; }

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; set; }

    public int Count { get; private set; }

    public bool IsEmitting { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Whether it is emitting or has living particles, and is not paused.</summary>
    public bool IsPlaying => !IsPaused && (IsEmitting || Count > 0);

    /// <summary>Seconds from playing until its last particle is gone; for an endless one, a particle's longest life.</summary>
    public float MaxLifetime => Delay + Lifetime.Max + (Streams && float.IsFinite(Duration) ? Duration : 0);

    private bool Streams => Rate > 0 || RateOverDistance > 0;

    /// <summary>Room for this many is made at once, so that a steady stream does not allocate as it builds up.</summary>
    private int ExpectedCount => Burst + (int)MathF.Ceiling(Rate * MathF.Min(Duration, Lifetime.Max));

    /// <summary>Starts emitting afresh, or carries on after a pause. The first particles appear later in the frame.</summary>
    public void Play(bool withChildren = true)
    {
        if (!IsPaused || !IsEmitting)
            (IsEmitting, hasBurst, elapsed, owed) = (true, false, 0, 0);
        IsPaused = false;
        if (withChildren)
            ForEachBelow(Entity, static emitter => emitter.Play(withChildren: false));
    }

    /// <summary>Stops emitting; living particles finish.</summary>
    public void Stop(bool withChildren = true)
    {
        IsEmitting = IsPaused = false;
        if (withChildren)
            ForEachBelow(Entity, static emitter => emitter.Stop(withChildren: false));
    }

    public void Pause(bool withChildren = true)
    {
        IsPaused = true;
        if (withChildren)
            ForEachBelow(Entity, static emitter => emitter.Pause(withChildren: false));
    }

    /// <summary>Removes the living particles.</summary>
    public void Clear(bool withChildren = true)
    {
        Count = 0;
        if (withChildren)
            ForEachBelow(Entity, static emitter => emitter.Clear(withChildren: false));
    }

    /// <summary>Moves the effect on by some seconds, whatever its simulation speed.</summary>
    public void Advance(float seconds)
    {
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            bool lives = (particles[i].Age += seconds) < particles[i].Lifetime || (Holds && IsEmitting);
            if (lives && kept++ != i)
                particles[kept - 1] = particles[i];
        }
        Count = kept;
        if (IsEmitting)
            Emit(seconds);
    }

    protected override void OnEnabled()
    {
        if (PlayOnEnable)
            Play(withChildren: false);
    }

    protected override void OnDisabled()
    {
        Stop(withChildren: false);
        Clear(withChildren: false);
    }

    protected override void OnPose()
    {
        if (IsPlaying)
            Advance((RealTime ? Time.RealDelta : Time.Delta) * SimulationSpeed);
    }

    private static void ForEachBelow(Entity entity, Action<Emitter> act)
    {
        for (var i = 0; i < entity.ChildCount; i++)
        {
            if (entity[i].Get<Emitter>() is { } emitter)
                act(emitter);
            ForEachBelow(entity[i], act);
        }
    }

    private void Emit(float seconds)
    {
        elapsed += seconds;
        if (elapsed < Delay)
            return;
        var origin = Entity.WorldMatrix;
        var position = origin.Translation;
        if (!hasBurst)
        {
            (hasBurst, lastPosition) = (true, position);
            if (Holds)
                Count = 0;
            for (var i = 0; i < Burst; i++)
                Spawn(origin, (i + Rng.Visual.Range(0f, 1f)) / Burst, 0);
        }

        owed = Math.Min(
            owed + Rate * seconds + RateOverDistance * Vector2.Distance(position, lastPosition),
            MaxParticles
        );
        var due = (int)owed;
        owed -= due;
        for (var i = due - 1; i >= 0; i--)
        {
            // Strung out along the frame's travel, so that a fast shot leaves no gaps.
            var back = (float)i / due;
            Spawn(
                origin with
                {
                    Translation = Vector2.Lerp(position, lastPosition, back),
                },
                Rng.Visual.Range(0f, 1f),
                back * seconds
            );
        }
        lastPosition = position;
        IsEmitting = Holds || Streams && elapsed < Delay + Duration;
    }

    private void Spawn(in Matrix3x2 origin, float placeInFan, float age)
    {
        if (Count == MaxParticles)
            return;
        if (Count == particles.Length)
            Array.Resize(ref particles, Math.Min(MaxParticles, Math.Max(ExpectedCount, Count * 2 + 1)));
        var heading = Direction + (placeInFan - 0.5f) * Spread;
        var along = Maths.Direction(heading);
        var start =
            along * Radius.Draw() + Area * new Vector2(Rng.Visual.Range(-0.5f, 0.5f), Rng.Visual.Range(-0.5f, 0.5f));
        particles[Count++] = new Particle(
            age,
            Lifetime.Draw(),
            origin,
            start,
            along * Speed.Draw(),
            Size.Draw(),
            Angle.Draw() + (Facing == ParticleFacing.Outward ? heading : 0),
            Spin.Draw()
        );
    }
}
