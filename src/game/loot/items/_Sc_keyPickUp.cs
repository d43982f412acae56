namespace Korvan.Game;

/// <summary>The player's side of keys.</summary>
public sealed class _Sc_keyPickUp() : ItemController<_Sc_keyCollider>(Tags.KeyPickUp, PoolTags.ItemPopUpPooler);
