namespace Korvan.Game;

/// <summary>Whether a boss's health has ever fallen to a threshold. Only the tree can clear the latch.</summary>
public sealed class BDT_CheckFloatInferior : AiCondition
{
    public Shared<int> comparator = 0;
    public Shared<bool> isbelowPalier = false;

    /// <summary>Goes back to 0 at the crossing, with <see cref="setFirstAttack"/>.</summary>
    public Shared<int> attkCursor = 0;
    public bool setFirstAttack = true;

    protected override bool Holds()
    {
        if (isbelowPalier.Value || Health.currentHealth > comparator.Value)
            return isbelowPalier.Value;
        if (setFirstAttack)
            attkCursor.Value = 0;
        return isbelowPalier.Value = true;
    }
}
