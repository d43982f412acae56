namespace Korvan.Game;

/// <summary>Remembers the chest within a body's reach and opens it on request.</summary>
public sealed class _Sc_chestInteract : Component
{
    public _Sc_Chest? _sc_ChestToOpen;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.Chest || other.Get<_Sc_Chest>() is not { } chest)
            return;
        _sc_ChestToOpen = chest;
        if (chest.health > 0)
            Prompts.Show("interactionOpen", "interactionObjectChest");
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!ReferenceEquals(other.Entity, _sc_ChestToOpen?.Entity))
            return;
        _sc_ChestToOpen = null;
        Prompts.Hide();
    }

    public void PickUpAction(bool forceOpen = false)
    {
        if (_sc_ChestToOpen != null && _sc_ChestToOpen.openChest(forceOpen))
            _sc_ChestToOpen = null;
    }
}
