namespace Korvan.Content;

/// <summary>Keeps its object turned as another is, whatever its parent does.</summary>
public sealed class KeptAngle : Component
{
    public required Entity Leader { get; init; }

    protected override void OnFrame() => Follow();

    protected override void OnLateFrame() => Follow();

    private void Follow() => Entity.Angle = Leader.Angle;
}
