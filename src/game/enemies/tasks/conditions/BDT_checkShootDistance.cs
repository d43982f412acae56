namespace Korvan.Game;

/// <summary>Whether there is a target within range.</summary>
public sealed class BDT_checkShootDistance : AiCondition
{
    public Shared<Entity?> currentTarget = new();
    public Shared<float> shootingRange = 0;

    protected override bool Holds() =>
        currentTarget.Value != null && Owner.DistanceTo(currentTarget.Value) <= shootingRange.Value;
}
