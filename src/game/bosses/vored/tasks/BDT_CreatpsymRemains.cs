namespace Korvan.Game;

/// <summary>Throws a shower of energy remains from its owner.</summary>
public sealed class BDT_CreatpsymRemains : AiAction
{
    public int minRemain = 1;

    /// <summary>One more than the most that it throws.</summary>
    public int maxRemain = 5;

    protected override void Act()
    {
        for (int left = Rng.Rules.Range(minRemain, maxRemain); left > 0; left--)
            _Sc_psymRemainsPickUp.Drop(Owner.Position, strong: true);
    }
}
