namespace Korvan.Game;

/// <summary>Sets one of <see cref="EnemyStates"/>.</summary>
public sealed class BDT_SetState : AiAction
{
    public int stateValue;

    protected override void Act() => EnemyState?.SetState(stateValue);
}
