namespace Korvan.Game;

/// <summary>The player's side of health packs.</summary>
public sealed class _Sc_heartPickUp() : ItemController<_Sc_HealthPack>(Tags.Pickup, PoolTags.ItemHeartPopUpPooler);
