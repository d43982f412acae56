namespace Korvan.Game;

/// <summary>The player's side of energy packs.</summary>
public sealed class _Sc_psymPickUp() : ItemController<_Sc_energiePack>(Tags.PsymPickUp, PoolTags.ItemPsymPopUpPooler);
