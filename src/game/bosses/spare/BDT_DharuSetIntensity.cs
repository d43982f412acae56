namespace Korvan.Game;

/// <summary>Holds the place of a change to Vored's glow.</summary>
public sealed class BDT_DharuSetIntensity : AiPlaceholder;
