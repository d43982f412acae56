namespace Korvan.Game;

/// <summary>Marks the pooled glow of a lying chip.</summary>
public sealed class _Sc_puceVisualManager : Component;
