namespace Korvan.Engine;

/// <summary>Characters in one style, at any size up to a limit in the units of a screen canvas.</summary>
public sealed record Lettering(string Characters, TextStyle Style, float LargestSize);
