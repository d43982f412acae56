namespace Korvan.Tools;

/// <summary>The result of one playthrough.</summary>
/// <param name="Hash">Of the final state: one seed gives one hash.</param>
/// <param name="Where">The last room and, when the bot stuck, what it was trying to do.</param>
public sealed record PlayReport(
    int Seed,
    int Hero,
    Outcome Outcome,
    int Biome,
    int Rooms,
    int Kills,
    bool Credits,
    int GameSeconds,
    double WallSeconds,
    IReadOnlyList<string> Errors,
    string Hash,
    string Where,
    IReadOnlyList<BiomeFigures> Biomes
);
