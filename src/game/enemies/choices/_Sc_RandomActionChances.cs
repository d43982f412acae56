namespace Korvan.Game;

/// <summary>A weighted choice of action, in which those passed over gain weight quickly.</summary>
public sealed class _Sc_RandomActionChances : Component
{
    public List<WeightedAction> actionTable = [];
    public bool increaseUnpickedOptionChances = true;
    public float weightIncrease = 10;
    public bool useMaxNumberOfUse;

    /// <summary>The most picks of one action in a row.</summary>
    public int maxUseTime;
    public bool canDebug;

    /// <summary>Rolls for each request.</summary>
    public int debugRepetition = 1;

    private int actionToReturn;

    public int getAction()
    {
        for (int i = 0; i < debugRepetition; i++)
        {
            Pick();
            foreach (var action in actionTable)
                Record(action, action.actionId == actionToReturn);
        }
        return actionToReturn;
    }

    private bool IsEligible(WeightedAction action) => !useMaxNumberOfUse || action.timeUsed < maxUseTime;

    // The running sums stay in the table: that is what favours late and long-unused entries.
    private void Pick()
    {
        float totalWeight = 0;
        foreach (var action in actionTable)
        {
            if (IsEligible(action))
                action.actionWeight = totalWeight += action.actionWeight;
        }
        float roll = Rng.Rules.Range(0, totalWeight);
        if (actionTable.Find(action => IsEligible(action) && action.actionWeight >= roll) is { } picked)
            actionToReturn = picked.actionId;
    }

    private void Record(WeightedAction action, bool picked)
    {
        action.isLastPicked = picked;
        action.occurance += picked ? 1 : 0;
        action.actionWeight =
            !picked && increaseUnpickedOptionChances
                ? action.actionWeight + weightIncrease
                : action.actionOriginalWeight;
        if (useMaxNumberOfUse)
            action.timeUsed = picked ? action.timeUsed + 1 : 0;
        if (canDebug && action.debugObject != null)
            action.debugObject.Active = picked;
    }
}
