namespace Korvan.Game;

/// <summary>Draws a pedestal behind the player who steps onto it, and its reward in front.</summary>
public sealed class _Sc_speedrunSocle : Component
{
    // The children of the pedestal, this trigger's parent
    public static readonly ChildPath Visual = new(2, 0);
    public static readonly ChildPath Spawner = new(3);

    /// <summary>A boss pedestal is a sorting group, and not one picture.</summary>
    public bool isSocleBoss;

    private Entity skeletonVisual => Entity.Parent![Visual];

    private _Sc_spawnerRewardSpeedrun _sc_spawnerReward => Entity.Parent![Spawner].Require<_Sc_spawnerRewardSpeedrun>();

    public void changeSortingOrder(int sortingOrder)
    {
        if (isSocleBoss)
            skeletonVisual.Require<SortingGroup>().SortingOrder = sortingOrder;
        else
            skeletonVisual.Require<Renderer>().SortingOrder = sortingOrder;
        if (sortingOrder is -1 or 0)
            _sc_spawnerReward.RaiseReward();
    }
}
