namespace Korvan.Game;

/// <summary>Hands the turret's range to its detection circle, and its options to the tree.</summary>
public sealed class BDT_TourelleAttributes : Node
{
    public required CircleCollider detectionRadius;
    public Shared<bool> canFollow = new();
    public Shared<bool> canMultiTarget = new();

    protected override NodeStatus OnUpdate()
    {
        var tourelleCerveau = Owner.Require<_Sc_tourelleCerveau>();
        detectionRadius.Radius = tourelleCerveau.detectionField;
        canFollow.Value = tourelleCerveau.canFollow;
        canMultiTarget.Value = tourelleCerveau.tourMultiTarget;
        return NodeStatus.Success;
    }
}
