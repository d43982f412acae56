namespace Korvan.Game;

/// <summary>Deals attacks from a bag (mode 0), or at random with the overdue ones first (mode 1).</summary>
public sealed class _Sc_AttackProbabilityModerator : AttackChooser
{
    public int mode;

    /// <summary>An attack is overdue once it has been passed over more often than this.</summary>
    public int unuseCap = 5;

    public override int getAttack() =>
        mode switch
        {
            0 => DealFromBag(),
            1 => DealOverdueFirst(),
            _ => lastChosenId,
        };

    private int DealOverdueFirst()
    {
        var overdue = actionTable.FindAll(action => action.timeUnused > unuseCap);
        var candidates = overdue.Count > 0 ? overdue : actionTable;
        int roll = Roll.From0To99.Draw();
        if (FirstPassing(candidates.Count, () => roll) is >= 0 and var position)
            lastChosenId = candidates[position].actionId;
        foreach (var action in actionTable)
        {
            bool chosen = action.actionId == lastChosenId;
            action.timeUnused = chosen ? 0 : action.timeUnused + 1;
            action.totalUses += chosen ? 1 : 0;
        }
        return lastChosenId;
    }
}
