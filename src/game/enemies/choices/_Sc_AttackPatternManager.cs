namespace Korvan.Game;

/// <summary>Deals attacks from a bag.</summary>
public sealed class _Sc_AttackPatternManager : AttackChooser
{
    /// <summary>Answers a random position in the table instead of an id.</summary>
    public bool noModeration;
    public bool useContinuousAction;
    public int continuousAction;

    public override int getAttack() =>
        noModeration ? Rng.Rules.Range(0, actionTable.Count)
        : useContinuousAction ? continuousAction
        : DealFromBag();
}
