namespace Korvan.Game;

/// <summary>The ambient light of one biome.</summary>
public sealed record lightDatas(string biomeName, Color biomeColor, float biomeIntensity = 1);
