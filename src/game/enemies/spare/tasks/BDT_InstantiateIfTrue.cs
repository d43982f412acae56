namespace Korvan.Game;

/// <summary>Holds the place of a conditional spawn.</summary>
public sealed class BDT_InstantiateIfTrue : AiPlaceholder;
