namespace Korvan.Game;

/// <summary>The older lists of the items in a body's reach, in which the last to arrive has the interaction.</summary>
public sealed class _Sc_InteractObjectsList : Component
{
    public readonly List<Entity> heartsPickUp = [];
    public readonly List<Entity> keysPickUp = [];
    public readonly List<Entity> energyPickUp = [];

    /// <summary>The types are 0 health packs, 1 keys and 2 energy packs.</summary>
    public void addToList(int type, bool add, Entity newPickUp)
    {
        if (ListOf(type) is not { } list)
            return;
        if (add && !list.Contains(newPickUp))
            list.Add(newPickUp);
        else if (!add && list.Remove(newPickUp))
            setnewInteractObject(type);
    }

    public void setnewInteractObject(int type)
    {
        if (ListOf(type) is [.., var last])
            last.Require<ItemPickUp>().activateInteraction();
    }

    private List<Entity>? ListOf(int type) =>
        type switch
        {
            0 => heartsPickUp,
            1 => keysPickUp,
            2 => energyPickUp,
            _ => null,
        };
}
