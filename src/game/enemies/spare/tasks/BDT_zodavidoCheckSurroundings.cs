namespace Korvan.Game;

/// <summary>Holds the place of a look around before a charge.</summary>
public sealed class BDT_zodavidoCheckSurroundings : AiPlaceholder;
