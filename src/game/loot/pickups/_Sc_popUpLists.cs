namespace Korvan.Game;

/// <summary>The pickups within the player's reach. The nearest is selected, and the interact action goes to it.</summary>
public sealed class _Sc_popUpLists : Singleton<_Sc_popUpLists>
{
    public readonly List<PickUp> pickups = [];
    public PickUp? selected;

    protected override void OnFrame()
    {
        if (pickups.Count == 0 || !Sc_Cerveau.Exists)
            return;
        var nearest = NearestTo(Sc_Cerveau.instance.Position);
        if (nearest == selected)
            return;
        selected?.Deselect();
        selected = nearest;
        nearest.Select();
    }

    public void Add(PickUp pickup)
    {
        if (!pickups.Contains(pickup))
            pickups.Add(pickup);
    }

    public void Remove(PickUp pickup)
    {
        if (!pickups.Remove(pickup) || !ReferenceEquals(pickup, selected))
            return;
        selected = null;
        pickup.Deselect();
    }

    public void Interact() => selected?.Interact();

    // The one that came within reach first wins a tie.
    private PickUp NearestTo(Vector2 point)
    {
        var nearest = pickups[0];
        foreach (var pickup in pickups)
            if (Vector2.DistanceSquared(pickup.Position, point) < Vector2.DistanceSquared(nearest.Position, point))
                nearest = pickup;
        return nearest;
    }
}
