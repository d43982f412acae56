namespace Korvan.Content;

/// <summary>A piece of music: passages of one tempo, and the order in which they are played.</summary>
/// <param name="Form">
/// A word for each section: the passage's letter, from <c>A</c>, then <c>t</c> for its tune and <c>d</c> for its descant.
/// </param>
internal sealed record Suite(string Name, string Form, params Passage[] Passages)
{
    /// <summary>The accompaniments, with the tunes and descants as the form calls for them.</summary>
    public _Sc_simpleAudioEvent Played(string layer = "") =>
        Arranged(
            layer,
            (passage, word) =>
                [
                    passage.Scored(passage.Accompaniment),
                    .. word.Contains('t') ? [passage.Scored(passage.Tune)] : Array.Empty<Score>(),
                    .. word.Contains('d') ? [passage.Scored(passage.Descant)] : Array.Empty<Score>(),
                ]
        );

    /// <summary>A layer in step with the piece, which plays the same scores whenever a passage comes round.</summary>
    public _Sc_simpleAudioEvent Layer(string layer, Func<Passage, Score[]> scoresOf) =>
        Arranged(layer, (passage, _) => scoresOf(passage));

    // Its volume is 0 because music is always faded in, also where it is started like an effect.
    private _Sc_simpleAudioEvent Arranged(string layer, Func<Passage, string, Score[]> scoresOf)
    {
        Score[][] sections = [.. Form.Split(' ').Select(word => scoresOf(Passages[word[0] - 'A'], word))];
        return new()
        {
            clips = [new Arrangement(Passage.Bars * Passages[0].Harmony.BarFrames, sections).ToClip(Name + layer)],
            minVolume = 0,
            maxVolume = 0,
            minPitch = 1,
            maxPitch = 1,
        };
    }
}
