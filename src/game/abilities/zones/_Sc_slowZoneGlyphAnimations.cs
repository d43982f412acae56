namespace Korvan.Game;

/// <summary>Drives the glyph of a slow zone.</summary>
public sealed class _Sc_slowZoneGlyphAnimations : StartDeathAnimations;
