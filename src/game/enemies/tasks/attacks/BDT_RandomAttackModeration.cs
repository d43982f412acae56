namespace Korvan.Game;

/// <summary>Chooses the next action by weight, or by the moderator beside the weights.</summary>
public sealed class BDT_RandomAttackModeration : AiAction
{
    public bool useModerator;
    public _Sc_RandomActionChances _randomAttk = null!;
    public Shared<int> action = 0;

    protected override void Act() =>
        action.Value = useModerator
            ? _randomAttk.Require<_Sc_AttackProbabilityModerator>().getAttack()
            : _randomAttk.getAction();
}
