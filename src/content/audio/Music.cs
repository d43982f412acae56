using static Korvan.Content.Instruments;

namespace Korvan.Content;

/// <summary>The game's music. This file holds the pieces heard between runs, which share the Korvan's theme.</summary>
public static partial class Music
{
    private const string Theme =
        "1--5--45 | 6---5-3- | 3--5--A7 | 7---4--- | 1--5--45 | 6---A-B- | A--6--4- | 5-----..";
    private const string ThemeDescant =
        "A---.... | ..A.B.C. | E---.... | ..D.B.7. | C---A--- | ..C.D.E. | F---D--- | E.D.B.7.";
    private const string Answer =
        "A--7--6- | B--A--7- | C---B-A- | A---5--- | 6--A--65 | 4--6--A- | B--7--5- | 5-----..";
    private const string AnswerDescant =
        "3------- | 4---2--- | 5------- | 3--2--1- | 1------- | 1---4--- | 2------- | 2-3-2-g-";

    public static readonly _Sc_simpleAudioEvent Menu = new Suite(
        nameof(Menu),
        "At Bt Ad C Ct Ctd Atd Btd",
        new Passage(
            new(88, 2, Minor, "1637 1645"),
            [
                new(Strings, "#", -32, -1),
                Figure(SoftBass, "1--1", -33, -2),
                Figure(Harp, "15A5C5A5 | 15A5C-..", -33, -1, -0.35f),
                new(WarDrum, "x......o | . | x......o | x..o.ooo", -35),
            ],
            new(Brass, Theme, -29),
            new(Celesta, ThemeDescant, -34) { Pan = 0.4f }
        ),
        new Passage(
            new(88, 2, Minor, "6731 6455"),
            [
                new(Voices, "#", -32),
                Figure(SoftBass, "1--1", -33, -2),
                Figure(Harp, "15ACECA5", -33, -1, -0.35f),
                new(WarDrum, "x......o | x..o.... | x......o | x..o.ooo", -34),
                new(Cymbal, "x|.|.|.|.|.|.|.", -44),
            ],
            new(Brass, Answer, -28),
            new(Strings, AnswerDescant, -33) { Pan = 0.3f }
        ),
        new Passage(
            new(88, 2, HarmonicMinor, "4141 6455"),
            [
                new(Glass, "#", -36, -1),
                Figure(SoftBass, "1", -36, -2),
                Figure(Harp, "1.5.A.C. | 1.5.C...", -34, -1, -0.35f),
            ],
            new(Flute, "4--A--7A | 5-----.. | 4--A--BC | A-----.. | C--B--A- | 6---4-6- | 5--7--B- | 7-----..", -31),
            new(Celesta, ". | ..C.B.A. | . | ..5.3.1. | 6... | ....A.D. | E... | ..B.7.5.", -35) { Pan = 0.4f }
        )
    ).Played();

    public static readonly _Sc_simpleAudioEvent GameOver = new Suite(
        "GameOverTheme",
        "At Ad Atd A",
        new Passage(
            new(66, 2, HarmonicMinor, "1641 6455"),
            [new(Voices, "#", -34, -1), Figure(SoftBass, "1", -36, -2), Figure(Harp, "1.5.A...", -36, -1, -0.3f)],
            new(Keys, "1--5--45 | 6---5-3- | 4--3--1- | 1------- | 3--6--5- | 4---3-1- | 2---g--- | 2-------", -28),
            new(Flute, "....A--- | A---C--- | B-A-6--- | 5--6-5-3 | A------- | ..6-A-B- | B---5--- | 7-----..", -33)
        )
    ).Played();

    /// <summary>The theme turned to the major.</summary>
    public static readonly _Sc_simpleAudioEvent Credits = new Suite(
        nameof(Credits),
        "At Bt Atd Btd",
        new Passage(
            new(104, 2, Major, "1635 1645"),
            [
                new(Strings, "#", -33, -1),
                Figure(SoftBass, "1--1-.5.", -32, -2),
                Figure(Harp, "135A5353", -33, -1, -0.4f),
                new(HandDrum, "x..ox.o. | x..ox.oo", -38) { Pan = 0.3f },
            ],
            new(Flute, Theme, -29),
            new(Celesta, ThemeDescant, -34) { Pan = 0.4f }
        ),
        new Passage(
            new(104, 2, Major, "6531 6455"),
            [
                new(Voices, "#", -33),
                Figure(SoftBass, "1--1-.5.", -32, -2),
                Figure(Harp, "15ACECA5", -33, -1, -0.4f),
                new(Kick, "x..ox...", -35),
                new(Snare, ".o.x | .o.x | .o.x | ....o.......xoxx", -38),
                new(Cymbal, "x|.|.|.", -44) { Pan = 0.3f },
            ],
            new(Brass, Answer, -28),
            new(Strings, AnswerDescant, -33) { Pan = 0.3f }
        )
    ).Played();

    private static int[] Major => [0, 2, 4, 5, 7, 9, 11];
    private static int[] Minor => [0, 2, 3, 5, 7, 8, 10];
    private static int[] HarmonicMinor => [0, 2, 3, 5, 7, 8, 11];
    private static int[] Dorian => [0, 2, 3, 5, 7, 9, 10];
    private static int[] Phrygian => [0, 1, 3, 5, 7, 8, 10];
    private static int[] PhrygianMajor => [0, 1, 4, 5, 7, 8, 10];

    /// <summary>A line that moves with the chords.</summary>
    private static Track Figure(Instrument instrument, string notes, float loudness, int octave, float pan = 0) =>
        new(instrument, notes, loudness, octave) { FollowsChords = true, Pan = pan };
}
