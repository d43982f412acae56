namespace Korvan.Game;

/// <summary>Holds the place of a child's removal.</summary>
public sealed class BDT_DestroyChild : AiPlaceholder;
