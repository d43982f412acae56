namespace Korvan.Game;

/// <summary>Marks the state that ends a hit. It has no behaviour.</summary>
public sealed class _Sc_endHitAnim : StateBehaviour;
