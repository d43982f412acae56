namespace Korvan.Game;

/// <summary>Draws the next attack, and fails when the draw would repeat one too often.</summary>
public sealed class BDT_RandomAttk : AiCondition
{
    public List<int> attkList = [];
    public Shared<int> targetValue = 0;

    /// <summary>The index of the last draw.</summary>
    public Shared<int> lastAttack = 0;
    public Shared<int> repetitionCurrent = 0;
    public Shared<int> repetitionMax = 0;

    protected override bool Holds()
    {
        int index = Rng.Rules.Range(0, attkList.Count);
        bool repeats = index == lastAttack.Value;
        if (repeats && repetitionCurrent.Value >= repetitionMax.Value)
            return false;
        repetitionCurrent.Value = repeats ? repetitionCurrent.Value + 1 : 0;
        (lastAttack.Value, targetValue.Value) = (index, attkList[index]);
        return true;
    }
}
