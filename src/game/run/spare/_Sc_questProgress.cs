namespace Korvan.Game;

/// <summary>Holds how far a quest has come.</summary>
public sealed class _Sc_questProgress : Component
{
    public int QuestProgress { get; private set; }

    public void updateQuest(int questProgress) => QuestProgress = questProgress;
}
