namespace Korvan.Engine;

public sealed partial class Emitter
{
    private const float GlowWidth = 1.6f;
    private const float HaloShade = 0.65f;

    /// <summary>In square units. Sparks come in thousands, and a halo this small is lost in their bloom.</summary>
    private const float SmallestHalo = 1;

    private const float FirstLanding = 0.6f;
    private const float Rebound = 0.3f;

    public Sprite? Sprite { get; set; }

    public Blend Blend { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>The colour that particles turn to as they age; by default they keep theirs.</summary>
    public Color? EndColor { get; set; }

    public LifeCurve SizeOverLife { get; set; } = LifeCurve.Pop;

    public LifeCurve AlphaOverLife { get; set; } = LifeCurve.Steady;

    public ParticleFacing Facing { get; set; }

    /// <summary>Stretches the picture's height against its width.</summary>
    public float Aspect { get; set; } = 1;

    /// <summary>Squashes the spread of particles in y, for effects that lie on the floor.</summary>
    public float Flatten { get; set; } = 1;

    /// <summary>The share of its speed that a particle loses in a second, compounded.</summary>
    public float Drag { get; set; }

    /// <summary>Upward speed on the screen, whichever way the emitter is turned; negative falls.</summary>
    public float Rise { get; set; }

    /// <summary>The height of an arc in which particles are tossed before they bounce once.</summary>
    public float Toss { get; set; }

    /// <summary>Degrees a second by which particles circle the emitter.</summary>
    public float Swirl { get; set; }

    /// <summary>The size, against the particle's, of a copy drawn on top: its hot centre.</summary>
    public float Core { get; set; }

    public Color CoreColor { get; set; } = Color.White;

    /// <summary>The hot centre's own picture, where a smaller copy would only cover one end.</summary>
    public Sprite? CoreSprite { get; set; }

    /// <summary>Whether the hot centre shrinks faster than its particle. One that does not leaves the particle an even rim.</summary>
    public bool CoreCools { get; set; } = true;

    /// <summary>The strength of an additive halo behind each particle.</summary>
    public float Glow { get; set; }

    /// <summary>Tells whether a place can bear particles, as a floor bears fire. Those that start elsewhere stay unseen.</summary>
    public Predicate<Vector2>? Ground { get; set; }

    public override Rect Bounds
    {
        get
        {
            var (min, max) = (Entity.Position, Entity.Position);
            if (Count == 0)
                return new Rect(min, max);
            for (var i = 0; WorldSpace && i < Count; i++)
                (min, max) = (
                    Vector2.Min(min, particles[i].Origin.Translation),
                    Vector2.Max(max, particles[i].Origin.Translation)
                );
            var travel =
                Math.Max(Math.Abs(Speed.Min), Math.Abs(Speed.Max)) * Coasted(Lifetime.Max)
                + Math.Abs(Rise) * Lifetime.Max;
            var reach = new Vector2(
                (Radius.Max + Area.Length() + travel + Toss + Size.Max * Math.Max(GlowWidth / 2, Aspect))
                    * ScaleOf(Entity.WorldMatrix)
            );
            return new Rect(min - reach, max + reach);
        }
    }

    public override void Draw(DrawList list) => Draw(list, Entity.WorldMatrix);

    /// <summary>Draws the particles under any transform, so that a menu can show them too.</summary>
    public void Draw(DrawList list, in Matrix3x2 transform)
    {
        if (Sprite == null)
            return;

        // Halos, bodies and cores go in three passes, so that overlapping particles merge into one shape.
        for (var i = 0; Glow > 0 && i < Count; i++)
        {
            if (!IsBorne(particles[i], transform))
                continue;
            var (pose, color) = Look(particles[i], transform);
            var halo =
                Matrix3x2.CreateScale(GlowWidth * Sprite.Size) * Matrix3x2.CreateTranslation(Sprite.Bounds.Centre);
            if (MathF.Abs((halo * pose).GetDeterminant()) >= SmallestHalo)
                list.Sprite(Art.Halo, halo * pose, Paint.Additive(Halo(color)));
        }
        for (var i = 0; i < Count; i++)
        {
            if (!IsBorne(particles[i], transform))
                continue;
            var (pose, color) = Look(particles[i], transform);
            list.Sprite(Sprite, pose, new Paint(color, Blend));
        }
        for (var i = 0; Core > 0 && i < Count; i++)
        {
            if (!IsBorne(particles[i], transform))
                continue;
            var (pose, color) = Look(particles[i], transform);
            var cooling = CoreCools ? LifeCurve.Dwindle.At(particles[i].Life) : 1;
            list.Sprite(
                CoreSprite ?? Sprite,
                Matrix3x2.CreateScale(Core * cooling) * pose,
                new Paint(CoreColor.Faded(color.A), Blend)
            );
        }
    }

    /// <summary>A deeper shade than the particle's, so that its hard edge stands out against it.</summary>
    private Color Halo(Color color) => (color * color * HaloShade).WithAlpha(color.A * Glow);

    private static float ScaleOf(in Matrix3x2 matrix) =>
        MathF.Sqrt(
            Math.Max(
                matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12,
                matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22
            )
        );

    private bool IsBorne(in Particle particle, in Matrix3x2 transform)
    {
        if (Ground == null)
            return true;
        var origin = WorldSpace ? particle.Origin : transform;
        return Ground(origin.Translation + Vector2.TransformNormal(particle.Start, origin) * new Vector2(1, Flatten));
    }

    /// <summary>The seconds' worth of its first speed that a particle has travelled.</summary>
    private float Coasted(float age) => Drag > 0 ? (1 - MathF.Exp(-Drag * age)) / Drag : age;

    private (Matrix3x2 Pose, Color Color) Look(in Particle particle, in Matrix3x2 transform)
    {
        var origin = WorldSpace ? particle.Origin : transform;
        var scale = ScaleOf(origin);
        var life = particle.Life;
        var offset = particle.Start + particle.Velocity * Coasted(particle.Age);
        var swirl = float.DegreesToRadians(Swirl * particle.Age);
        if (swirl != 0)
            offset = Vector2.Transform(offset, Matrix3x2.CreateRotation(swirl));
        offset = Vector2.TransformNormal(offset, origin) * new Vector2(1, Flatten);
        var hop = Moves.Hump(life / FirstLanding) + Rebound * Moves.Hump((life - FirstLanding) / (1 - FirstLanding));
        offset.Y += (Rise * particle.Age + Toss * hop * particle.Size / Size.Max) * scale;

        var size = particle.Size * SizeOverLife.At(life) / Sprite!.Size.X;
        var turn =
            float.DegreesToRadians(particle.Angle + particle.Spin * particle.Age)
            + (Facing == ParticleFacing.Outward ? swirl : 0);
        var pose =
            Matrix3x2.CreateScale(size, size * Aspect)
            * Matrix3x2.CreateRotation(turn)
            * Facing switch
            {
                ParticleFacing.Upright => Matrix3x2.CreateScale(scale),
                ParticleFacing.Floor => Matrix3x2.CreateScale(scale, scale * Flatten),
                _ => origin * Matrix3x2.CreateScale(1, Flatten),
            };
        pose.Translation = origin.Translation + offset;
        var color = EndColor is { } end ? Color.Lerp(Color, end, life) : Color;
        return (pose, color with { A = color.A * AlphaOverLife.At(life) });
    }
}
