namespace Korvan.Platform;

/// <summary>The three tones that a solid is shaded in, as "#rrggbb".</summary>
public sealed record Material(string Light, string Base, string Shade);
