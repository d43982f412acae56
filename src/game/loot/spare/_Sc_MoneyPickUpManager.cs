namespace Korvan.Game;

/// <summary>Marks the object that looks after coins. It has no behaviour.</summary>
public sealed class _Sc_MoneyPickUpManager : Component;
