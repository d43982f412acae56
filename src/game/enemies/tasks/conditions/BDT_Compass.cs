namespace Korvan.Game;

/// <summary>Puts a marker on the target, and tells whether it is to the right of an origin.</summary>
public sealed class BDT_Compass : AiCondition
{
    public Entity? origin;
    public Shared<Entity?> target = new();
    public Entity compassMarker = null!;

    protected override bool Holds()
    {
        if (origin == null || target.Value == null)
            return false;
        compassMarker.Position = target.Value.Position;
        return origin.Position.X < compassMarker.Position.X;
    }
}
