using static Korvan.Content.Instruments;

namespace Korvan.Content;

/// <summary>The game's music. This file holds the pieces heard between runs, which share the Korvan's theme.</summary>
public static partial class Music
{
    private const string MainTheme =
        "1--5--45 | 6---5-3- | 3--5--A7 | 7---4--- | 1--5--45 | 6---A-B- | A--6--4- | 5------- | "
        + "A--7--6- | B--A--7- | C---B-A- | A---5--- | 6--A--65 | 4--6--A- | B--7--5- | 5-----..";
    private const string MainChords = "1637 1645 6731 6455";

    public static readonly _Sc_simpleAudioEvent Menu = Piece(
        nameof(Menu),
        new Score(
            new Harmony(88, 2, Minor, MainChords),
            16,
            new Track(Strings, "#", -32, -1),
            Figure(SoftBass, "1--1", -33, -2),
            Figure(Harp, "15A5C5A5", -33, -1, -0.35f),
            new Track(Brass, MainTheme, -29),
            new Track(Celesta, MainTheme, -38, 1) { Pan = 0.4f },
            new Track(Voices, "#", -35).During(8, 16),
            new Track(WarDrum, "x......o | x..o.... | x......o | x..o.ooo", -34),
            new Track(Cymbal, "x|.|.|.|.|.|.|.", -45)
        )
    );

    public static readonly _Sc_simpleAudioEvent GameOver = Piece(
        nameof(GameOver),
        new Score(
            new Harmony(66, 2, Minor, "1641 6455"),
            8,
            new Track(Voices, "#", -34, -1),
            Figure(SoftBass, "1", -36, -2),
            Figure(Harp, "1.5.A...", -36, -1, -0.3f),
            new Track(
                Keys,
                "1--5--45 | 6---5-3- | 4--3--1- | 1------- | 3--6--5- | 4---3-1- | 2---g--- | 2-------",
                -27
            )
        )
        {
            Hall = 3.6f,
        }
    );

    /// <summary>The main theme turned to the major.</summary>
    public static readonly _Sc_simpleAudioEvent Credits = Piece(
        nameof(Credits),
        new Score(
            new Harmony(104, 2, Major, "1635 1645 6531 6455"),
            16,
            new Track(Strings, "#", -33, -1),
            Figure(SoftBass, "1--1-.5.", -32, -2),
            Figure(Harp, "135A5353", -33, -1, -0.4f),
            new Track(Flute, MainTheme, -29, 1).During(0, 8),
            new Track(Brass, string.Join('|', MainTheme.Split('|')[8..]), -28).During(8, 16),
            Figure(Celesta, "..A...5.", -39, 0, 0.4f),
            new Track(Kick, "x..ox...", -35),
            new Track(Snare, ".o.x", -39),
            new Track(Shaker, "xoxoxoxo", -44) { Pan = 0.3f }
        )
    );

    private static int[] Major => [0, 2, 4, 5, 7, 9, 11];
    private static int[] Minor => [0, 2, 3, 5, 7, 8, 10];
    private static int[] Dorian => [0, 2, 3, 5, 7, 9, 10];
    private static int[] Phrygian => [0, 1, 3, 5, 7, 8, 10];

    /// <summary>A line that moves with the chords.</summary>
    private static Track Figure(Instrument instrument, string notes, float loudness, int octave, float pan = 0) =>
        new(instrument, notes, loudness, octave) { FollowsChords = true, Pan = pan };

    private static _Sc_simpleAudioEvent Piece(string name, Score score) => Piece(name, score, score.Bars);

    // Its volume is 0 because music is always faded in, also where it is started like an effect.
    private static _Sc_simpleAudioEvent Piece(string name, Score score, int bars) =>
        new()
        {
            clips = [score.ToClip(name, bars)],
            minVolume = 0,
            maxVolume = 0,
            minPitch = 1,
            maxPitch = 1,
        };
}
