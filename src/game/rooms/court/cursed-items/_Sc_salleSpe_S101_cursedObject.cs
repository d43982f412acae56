namespace Korvan.Game;

/// <summary>An entry of a cursed item's spawner.</summary>
public sealed class _Sc_salleSpe_S101_cursedObject : ItemEntry
{
    /// <summary>Takes the price off the item.</summary>
    public void setObjHasPrice() => SetPrice(false);
}
