namespace Korvan.Game;

/// <summary>Chooses an enemy's next attack from a table, for its tree to branch on.</summary>
public abstract class AttackChooser : Component
{
    public List<AttackOption> actionTable = [];

    /// <summary>The H key makes a run of choices, to see how they spread.</summary>
    public bool isDebug;
    public int debugloopNumber = 10;

    protected int lastChosenId;

    /// <summary>The bag of ids still to be dealt.</summary>
    private readonly List<int> forcedAction = [];

    public abstract int getAttack();

    /// <summary>Deals every id once before any comes again.</summary>
    protected int DealFromBag()
    {
        if (forcedAction.Count == 0)
            forcedAction.AddRange(actionTable.Select(action => action.actionId));
        if (forcedAction.Count == 0)
            return lastChosenId;

        int position = FirstPassing(forcedAction.Count, Roll.From0To99.Draw);
        if (position >= 0)
            lastChosenId = forcedAction[position];
        foreach (var action in actionTable)
        {
            if (action.actionId == lastChosenId)
                action.totalUses++;
        }
        forcedAction.Remove(forcedAction[Math.Max(position, 0)]);
        return lastChosenId;
    }

    /// <summary>The first position whose share of 100 covers its roll, or -1.</summary>
    protected static int FirstPassing(int count, Func<int> roll)
    {
        for (int position = 0; position < count; position++)
        {
            if ((position + 1) * (100 / count) >= roll())
                return position;
        }
        return -1;
    }

    protected override void OnFrame()
    {
        if (!isDebug || !Input.Pressed(Key.H))
            return;
        for (int i = 0; i < debugloopNumber; i++)
            getAttack();
    }
}
