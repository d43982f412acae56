namespace Korvan.Game;

/// <summary>Knows the mines that the player has laid, so that a new run can remove them.</summary>
public sealed class _Sc_TacticalObjectManager : Singleton<_Sc_TacticalObjectManager>
{
    private readonly List<Entity> mineList = [];

    public void addMine(bool add, Entity newMine)
    {
        if (!add)
            mineList.Remove(newMine);
        else if (!mineList.Contains(newMine))
            mineList.Add(newMine);
    }

    public void clearLists()
    {
        foreach (var mine in mineList)
            if (mine != null)
                mine.Destroy();
        mineList.Clear();
    }
}
