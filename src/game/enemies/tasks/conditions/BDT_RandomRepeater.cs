namespace Korvan.Game;

/// <summary>Holds while a run of attacks, which the tree counts, is unfinished. Then it starts the count again.</summary>
public sealed class BDT_RandomRepeater : AiCondition
{
    public Shared<int> attaksDone = 0;
    public Shared<int> maxAttaks = 0;

    protected override bool Holds()
    {
        if (attaksDone.Value < maxAttaks.Value)
            return true;
        attaksDone.Value = 0;
        return false;
    }
}
