namespace Korvan.Game;

/// <summary>Puts the tree in an attack state: a fixed one, or one that was drawn.</summary>
public sealed class BDT_setAttkState : AiAction
{
    public Shared<int> currentState = 0;
    public Shared<int> randomState = 0;
    public int desiredState;
    public bool isRandom;

    protected override void Act() => currentState.Value = isRandom ? randomState.Value : desiredState;
}
