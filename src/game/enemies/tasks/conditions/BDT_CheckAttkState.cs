namespace Korvan.Game;

/// <summary>Whether the tree is in an attack state.</summary>
public sealed class BDT_CheckAttkState : AiCondition
{
    public Shared<int> currentState = 0;
    public int desiredState;

    protected override bool Holds() => currentState.Value == desiredState;
}
