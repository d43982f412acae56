namespace Korvan.Game;

/// <summary>Draws a pedestal behind the player who steps onto it, and its reward in front.</summary>
public sealed class _Sc_speedrunSocle : Component
{
    // The children of the pedestal, this trigger's parent
    public static readonly ChildPath Visual = new(2, 0);
    public static readonly ChildPath Spawner = new(3);

    /// <summary>A boss pedestal is a sorting group, and not one picture.</summary>
    public bool isSocleBoss;

    public void changeSortingOrder(int sortingOrder)
    {
        var pedestal = Entity.Parent!;
        if (isSocleBoss)
            pedestal[Visual].Require<SortingGroup>().SortingOrder = sortingOrder;
        else
            pedestal[Visual].Require<Renderer>().SortingOrder = sortingOrder;
        if (sortingOrder is -1 or 0)
            pedestal[Spawner].Require<_Sc_spawnerRewardSpeedrun>().RaiseReward();
    }
}
