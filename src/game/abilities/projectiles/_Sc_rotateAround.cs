namespace Korvan.Game;

/// <summary>Circles its object around the parent.</summary>
public sealed class _Sc_rotateAround : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 1;

    /// <summary>Appears without a punch.</summary>
    public bool isCT;

    public void reduceSpeed() => rotationSpeed /= 2;

    protected override void OnStart()
    {
        if (!isCT)
            Entity.PunchScale(new(1.2f), 0.55f, 0, 0);
    }

    protected override void OnFrame()
    {
        if (Entity.Parent is { } parent)
            Entity.RotateAround(parent.Position, rotationSpeed * Time.Delta);
    }
}
