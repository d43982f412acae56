namespace Korvan.Content;

/// <summary>
/// The figures that decide how hard, fast and rich the game is, one file an area. Builders read them from here.
/// </summary>
/// <remarks>
/// Distances are world units (the pilot is 8 tall, a room 50 to 110 wide), times seconds and chances percentages.
/// Tables by biome have four entries and tables by rarity three: common, epic, legendary.
/// </remarks>
public static partial class Balance;
