namespace Korvan.Game;

/// <summary>The text keys of a biome's banner.</summary>
public sealed record biomenames(string title, string subTitle);
