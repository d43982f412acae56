namespace Korvan.Game;

/// <summary>Hands the turret's targets to the tree, and succeeds if there is one.</summary>
public sealed class BDT_TourelleRadar : Node
{
    public Shared<Entity?> target = new();
    public Shared<Entity?> target2 = new();
    public Shared<Entity?> target3 = new();
    public Shared<bool> canAimMultipleTarget = false;

    protected override NodeStatus OnUpdate()
    {
        var tourelleDetection = Owner[_Sc_tourelleCerveau.DetectionChild].Require<_Sc_TourelleDetection>();
        target.Value = tourelleDetection.ennemyTarget;
        target2.Value = canAimMultipleTarget.Value ? tourelleDetection.ennemyTarget2 : null;
        target3.Value = canAimMultipleTarget.Value ? tourelleDetection.ennemyTarget3 : null;
        return SuccessIf(target.Value != null || target2.Value != null || target3.Value != null);
    }
}
