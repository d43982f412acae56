namespace Korvan.Game;

/// <summary>Holds the place of an explosion.</summary>
public sealed class BDT_SpawnExplo : AiPlaceholder;
