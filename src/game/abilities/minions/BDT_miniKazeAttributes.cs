namespace Korvan.Game;

/// <summary>Hands a minion's speed and master to its tree, and its range to its detection circle.</summary>
public sealed class BDT_miniKazeAttributes : Node
{
    public required CircleCollider colliderDetection;
    public Shared<float> miniSpeed = new();
    public Shared<Entity?> miniMaster = new();

    protected override NodeStatus OnUpdate()
    {
        var miniKazeCerveau = Owner.Require<_Sc_miniKazeCerveau>();
        miniSpeed.Value = miniKazeCerveau.walkSpeed;
        colliderDetection.Radius = miniKazeCerveau.DetectionDistance;
        miniMaster.Value = miniKazeCerveau.masterPlayer;
        return NodeStatus.Success;
    }
}
