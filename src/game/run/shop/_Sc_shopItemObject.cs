namespace Korvan.Game;

/// <summary>One of the things that a shop slot may offer.</summary>
public sealed class _Sc_shopItemObject : ItemSlot;
