namespace Korvan.Game;

/// <summary>Holds the place of a hand's removal.</summary>
public sealed class BDT_DestroyHandVeruvu : AiPlaceholder;
