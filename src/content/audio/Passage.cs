namespace Korvan.Content;

/// <summary>Eight bars of a piece: an accompaniment, a tune, and a descant that can be heard with the tune or alone.</summary>
internal sealed record Passage(Harmony Harmony, Track[] Accompaniment, Track Tune, Track Descant)
{
    public const int Bars = 8;

    /// <summary>What a fight adds to it.</summary>
    public Groove Groove { get; init; } = new([], "", []);

    public Score Scored(params Track[] tracks) => new(Harmony, Bars, tracks);
}
