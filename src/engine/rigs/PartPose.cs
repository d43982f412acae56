namespace Korvan.Engine;

/// <summary>How one part differs from its drawn place: moved in its parent's axes, turned and scaled about its pivot.</summary>
internal struct PartPose()
{
    public Vector2 Offset;
    public float Angle;
    public Vector2 Scale = Vector2.One;
    public float Alpha = 1;
    public float Brightness = 1;

    public readonly Matrix3x2 About(Vector2 pivot) =>
        Matrix3x2.CreateTranslation(-pivot)
        * Matrix3x2.CreateScale(Scale)
        * Matrix3x2.CreateRotation(float.DegreesToRadians(Angle))
        * Matrix3x2.CreateTranslation(pivot + Offset);
}
