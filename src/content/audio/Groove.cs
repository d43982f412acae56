namespace Korvan.Content;

/// <summary>The band that joins a <see cref="Passage"/> in a fight.</summary>
/// <param name="Bass">A figure on the chords, which the boss's music doubles.</param>
internal sealed record Groove(Track[] Drums, string Bass, Track[] Riffs);
