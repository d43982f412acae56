namespace Korvan.Game;

/// <summary>Whether the target is farther than a distance.</summary>
public sealed class BDT_CheckDistanceTrack : AiCondition
{
    public Shared<Entity?> target = new();
    public Shared<Entity?> self = new();
    public Shared<float> blockDistance = 0;

    protected override bool Holds() =>
        target.Value != null && self.Value != null && self.Value.DistanceTo(target.Value) > blockDistance.Value;
}
