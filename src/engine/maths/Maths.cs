namespace Korvan.Engine;

/// <summary>Number, angle and vector helpers. Angles are degrees, counter-clockwise from +x.</summary>
public static class Maths
{
    public const float DegreesToRadians = MathF.PI / 180;
    public const float RadiansToDegrees = 180 / MathF.PI;

    private const float ShortestDirection = 1e-5f;

    public static Vector2 Up => new(0, 1);

    public static float Clamp01(float value) => Math.Clamp(value, 0, 1);

    /// <summary>Blends with the fraction clamped to [0, 1].</summary>
    public static float Lerp(float from, float to, float t) => from + (to - from) * Clamp01(t);

    public static Vector2 Lerp(Vector2 from, Vector2 to, float t) => from + (to - from) * Clamp01(t);

    /// <summary>Where a value lies between two others, clamped to [0, 1].</summary>
    public static float InverseLerp(float from, float to, float value) =>
        from == to ? 0 : Clamp01((value - from) / (to - from));

    public static float SmoothStep(float t)
    {
        t = Clamp01(t);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Rounds to the nearest whole number, halves to the even one.</summary>
    public static int Round(float value) => (int)MathF.Round(value);

    /// <summary>Wraps a value into [0, length).</summary>
    public static float Repeat(float value, float length)
    {
        var wrapped = value - MathF.Floor(value / length) * length;
        return wrapped >= length || wrapped < 0 ? 0 : wrapped;
    }

    public static float MoveTowards(float from, float to, float maxStep) =>
        MathF.Abs(to - from) <= maxStep ? to : from + MathF.CopySign(1, to - from) * maxStep;

    public static Vector2 MoveTowards(Vector2 from, Vector2 to, float maxStep) =>
        Vector2.Distance(from, to) <= maxStep ? to : from + (to - from).Normalized() * maxStep;

    /// <summary>A critically damped approach that covers most of the way in <paramref name="smoothTime"/>.</summary>
    public static Vector2 SmoothDamp(Vector2 from, Vector2 to, ref Vector2 velocity, float smoothTime, float delta)
    {
        var stiffness = 2 / MathF.Max(smoothTime, 1e-4f);
        var decay = MathF.Exp(-stiffness * delta);
        var offset = from - to;
        var drift = (velocity + stiffness * offset) * delta;
        velocity = (velocity - stiffness * drift) * decay;
        return to + (offset + drift) * decay;
    }

    /// <summary>The same angle in [0, 360).</summary>
    public static float WrapAngle(float degrees) => degrees is >= 0 and < 360 ? degrees : Repeat(degrees, 360);

    /// <summary>The same angle in (-180, 180].</summary>
    public static float SignedAngle(float degrees) =>
        WrapAngle(degrees) is var wrapped && wrapped > 180 ? wrapped - 360 : wrapped;

    /// <summary>The shortest turn from one angle to another.</summary>
    public static float DeltaAngle(float from, float to) => SignedAngle(to - from);

    /// <summary>Blends along the shorter arc, with the fraction clamped to [0, 1].</summary>
    public static float LerpAngle(float from, float to, float t) => from + DeltaAngle(from, to) * Clamp01(t);

    public static float TurnTowards(float from, float to, float maxStep) =>
        MoveTowards(from, from + DeltaAngle(from, to), maxStep);

    /// <summary>The unit vector at an angle; exact at the four right angles.</summary>
    public static Vector2 Direction(float degrees)
    {
        if (degrees == 0)
            return Vector2.UnitX;
        var (sin, cos) = float.SinCosPi(degrees / 180);
        return new(cos, sin);
    }

    /// <summary>The vector's angle in [-180, 180].</summary>
    public static float Angle(this Vector2 vector) => MathF.Atan2(vector.Y, vector.X) * RadiansToDegrees;

    /// <summary>The unit vector of the same direction, or zero for a vector too short to have one.</summary>
    public static Vector2 Normalized(this Vector2 vector) =>
        vector.Length() is > ShortestDirection and var length ? vector / length : Vector2.Zero;

    public static Vector2 ClampLength(this Vector2 vector, float longest) =>
        vector.LengthSquared() > longest * longest ? vector.Normalized() * longest : vector;

    public static Vector2 Rotated(this Vector2 vector, float degrees)
    {
        var axis = Direction(degrees);
        return axis * vector.X + axis.Perpendicular() * vector.Y;
    }

    /// <summary>The vector turned a quarter counter-clockwise.</summary>
    public static Vector2 Perpendicular(this Vector2 vector) => new(-vector.Y, vector.X);

    /// <summary>Positive when <paramref name="to"/> lies counter-clockwise of <paramref name="from"/>.</summary>
    public static float Cross(Vector2 from, Vector2 to) => from.X * to.Y - from.Y * to.X;
}
