namespace Korvan.Game;

/// <summary>Holds the cannon one step from the enemy's own angle towards the target, until the enemy itself faces it.</summary>
public sealed class BDT_RotateTowardsCanon : AiTask
{
    private const float UsualEpsilon = 0.5f;

    public Shared<Entity?> canon = new();
    public Shared<Entity?> target = new();

    /// <summary>The angle wanted when there is no target.</summary>
    public Shared<float> targetRotation = 0;
    public Shared<float> rotationEpsilon = UsualEpsilon;
    public Shared<float> maxLookAtRotationDelta = 1;

    /// <summary>Ignores the target's height.</summary>
    public Shared<bool> onlyY = false;

    protected override NodeStatus OnUpdate()
    {
        float wanted =
            target.Value == null
                ? targetRotation.Value
                : ((target.Value.Position - Owner.Position) * new Vector2(1, onlyY.Value ? 0 : 1)).Angle();
        if (MathF.Abs(Maths.DeltaAngle(Owner.Angle, wanted)) < rotationEpsilon.Value)
            return NodeStatus.Success;
        canon.Value!.Angle = Maths.TurnTowards(Owner.Angle, wanted, maxLookAtRotationDelta.Value);
        return NodeStatus.Running;
    }

    protected override void OnReset()
    {
        (rotationEpsilon.Value, maxLookAtRotationDelta.Value, targetRotation.Value) = (UsualEpsilon, 1, 0);
        (onlyY.Value, target.Value) = (false, null);
    }
}
