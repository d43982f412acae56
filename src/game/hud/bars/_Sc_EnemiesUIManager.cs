/*
 * Keeps three lists of world overlays, which their users fill and empty through the add methods.
 * desactivateAll empties the lists and puts their entries away: bars are made inactive, while
 * chests and pop-ups are asked to do it through IWorldOverlay.
 */
namespace Korvan.Game;

/// <summary>Knows the bars, chest timers and pop-ups shown in the world, to put them all away when the pilot dies.</summary>
public sealed class _Sc_EnemiesUIManager : Singleton<_Sc_EnemiesUIManager>
{
    public readonly List<Entity> enemiesHealthBar = [];
    public readonly List<Entity> challengeChests = [];
    public readonly List<Entity> pickUpPopUpList = [];

    public void addToList(Entity bar, bool add) => Register(enemiesHealthBar, bar, add);

    public void addToChestList(Entity chest, bool add) => Register(challengeChests, chest, add);

    public void addToPopUpList(Entity popUp, bool add) => Register(pickUpPopUpList, popUp, add);

    public void desactivateAll()
    {
        foreach (var bar in Drain(enemiesHealthBar))
            bar.Active = false;
        foreach (var chest in Drain(challengeChests))
            chest.Get<IWorldOverlay>()?.PutAway();
        foreach (var popUp in Drain(pickUpPopUpList))
            popUp.Get<IWorldOverlay>()?.PutAway();
    }

    /// <summary>
    /// Adding an entry twice keeps one, and removing an absent one does nothing.
    /// </summary>
    private static void Register(List<Entity> list, Entity entry, bool add)
    {
        if (!add)
            list.Remove(entry);
        else if (!list.Contains(entry))
            list.Add(entry);
    }

    /// <summary>
    /// Returns a copy and clears the list first, so an entry that unregisters while being put away
    /// cannot disturb the caller's loop.
    /// </summary>
    private static List<Entity> Drain(List<Entity> list)
    {
        var living = list.FindAll(entry => entry != null);
        list.Clear();
        return living;
    }
}
