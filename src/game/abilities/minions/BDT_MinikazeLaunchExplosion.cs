namespace Korvan.Game;

/// <summary>Sets off the minion's blast, each time it is ticked.</summary>
public sealed class BDT_MinikazeLaunchExplosion : Node
{
    protected override NodeStatus OnUpdate()
    {
        Owner.Require<_Sc_miniKazeCerveau>().InstantiateExplosion();
        return NodeStatus.Success;
    }
}
