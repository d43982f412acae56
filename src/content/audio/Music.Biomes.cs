using static Korvan.Content.Instruments;

namespace Korvan.Content;

// Each biome has a sixteen-bar progression, which its base layer goes through twice: with the theme, then with an answer.
public static partial class Music
{
    private const int Verse = 16;
    private const int BiomeBars = 2 * Verse;
    private const int DrumBars = 4;

    public static readonly IReadOnlyList<BiomeMusic> Biomes =
    [
        SunkenCourt(),
        EmberFoundry(),
        RimeArchive(),
        StarEngine(),
    ];

    /// <summary>The music that a biome's boss brings with it. It fits the biome's other layers, which play on.</summary>
    public static _Sc_simpleAudioEvent Boss(int biome) => Biomes[biome].BossTheme;

    /// <summary>D Dorian: a flute and a harp over still water.</summary>
    private static BiomeMusic SunkenCourt()
    {
        const string Theme =
            "5--4-3-1 | 3---1-.. | 2--4-7-6 | 6---4-.. | 5--4-3-5 | 7---5-3- | 4--6-A-6 | 5-----.. | "
            + "7--A-7-5 | 4---2-4- | 6--A-B-A | A---5-.. | 7--5-3-5 | 4--2-g-2 | 4---6-5- | 5-----..";
        const string Answer =
            "..A.5.3. | 5....... | ..7.4.2. | 4...6... | ..A.5.3. | 5...7... | A.6.4.6. | 5....... | "
            + "C.B.7... | B.7.4... | A.6.4.6. | 5...3... | 3.5.7.C. | B...7... | A.6.4... | 2...5...";
        return Arrange(
            nameof(SunkenCourt),
            new Harmony(108, 2, Dorian, "1174 1345 3741 3745"),
            Theme,
            exploring:
            [
                new Track(Strings, "#", -35, -1),
                Figure(SoftBass, "1-----5- | 1--1----", -35, -2),
                Figure(Harp, "15A.C.A5 | 15A.B.5.", -34, -1, -0.35f),
                new Track(Flute, Theme, -32).During(0, Verse),
                new Track(Celesta, Answer, -34) { Pan = 0.3f }.During(Verse, BiomeBars),
                new Track(Voices, "#", -38).During(24, BiomeBars),
            ],
            percussion:
            [
                new Track(WarDrum, "x.....o. | x..o....", -37),
                new Track(HandDrum, "..xo..x...xo.o.. | ..xo..x...x..oxo", -39) { Pan = -0.3f },
                new Track(Shaker, "o.xoo.xoo.xoo.xo", -45) { Pan = 0.4f },
            ],
            kick: "x.....x.x....... | x.....x.x.....o.",
            bass: "1.11.1A.1.11.5A.",
            arpeggio: "A5351535A535C5A5"
        );
    }

    /// <summary>E Phrygian: low brass, and anvils that keep the time.</summary>
    private static BiomeMusic EmberFoundry()
    {
        const string Theme =
            "1-.1-3-5 | 5-4-3-1- | 2--4--6- | 5-----.. | 1-.1-3-5 | A--6--5- | 4--2--4- | 2---1-2- | "
            + "4-.4-6-A | A-7-6-4- | 5--7--5- | 6---4-2- | 4-.4-6-A | C--A--6- | B--6--4- | 2-----..";
        return Arrange(
            nameof(EmberFoundry),
            new Harmony(120, 4, Phrygian, "1121 1672 4432 4622"),
            Theme,
            exploring:
            [
                new Track(Organ, "#", -37, -1),
                Figure(SoftBass, "1-.1-.1.", -34, -2),
                Figure(Marimba, "1.5.1A.51.5.A.5.", -36, -1, 0.35f),
                new Track(Brass, Theme, -32, -1).During(0, Verse),
                Figure(Harp, "A..5..3. | 5..3..1. | 1..3..5. | A..C..A.", -33, 0, -0.3f).During(Verse, BiomeBars),
                new Track(Strings, "#", -38).During(Verse, BiomeBars),
            ],
            percussion:
            [
                new Track(WarDrum, "x..o..x.", -37),
                new Track(Anvil, "..x...xo | ..x..o.x", -42) { Pan = -0.35f },
                new Track(Hat, "xoooxoooxoooxoxo", -46) { Pan = 0.35f },
            ],
            kick: "x..x..x.x..x.... | x..x..x.x..x..xo",
            bass: "11.11.1.11.1A.1.",
            arpeggio: "1.51A.51.51.A535"
        );
    }

    /// <summary>B minor: a music box in a frozen library.</summary>
    private static BiomeMusic RimeArchive()
    {
        const string Theme =
            "5.A.C.BA | A...6... | 5.7.C.B7 | B...7... | 6.A.D.CA | C...A.5. | 6.A.C.A6 | 7...5... | "
            + "C.D.C.A. | B.C.B.7. | A.C.E.DC | B...7.5. | 6.A.D.C. | C.A.6.A. | B.7.4.7. | B...7...";
        const string Answer =
            "5---3--- | 3-----1- | 3---5--- | 4-----.. | 4---6--- | 5---3--- | 3---1-3- | 2-----.. | "
            + "6---A--- | 7---4--- | 5---A--- | 7-----.. | A---6--- | 6---3--- | 4---2--- | 2-----..";
        return Arrange(
            nameof(RimeArchive),
            new Harmony(100, -1, Minor, "1637 4165 6715 4677"),
            Theme.Replace('.', '-'),
            exploring:
            [
                new Track(Glass, "#", -36),
                Figure(SoftBass, "1", -36, -2),
                Figure(Keys, "1..5..A.", -35, -1, -0.3f),
                new Track(Celesta, Theme, -32) { Pan = 0.2f }.During(0, Verse),
                new Track(Flute, Answer, -33, 1).During(Verse, BiomeBars),
                Figure(Harp, ".5AC.5AC", -38, 0, 0.4f).During(Verse, BiomeBars),
            ],
            percussion:
            [
                new Track(Kick, "x......o..x.....", -38),
                new Track(Woodblock, "....x.......x..o | ....x.....o.x...", -43) { Pan = -0.4f },
                new Track(Shaker, "xooxooxoxooxooxo", -46) { Pan = 0.4f },
            ],
            kick: "x..x....x.x..... | x..x....x.x...xo",
            bass: "1.1A.11.1.1A.15.",
            arpeggio: "135A35AC5ACECA53"
        );
    }

    /// <summary>F sharp minor: clockwork under a choir, and the Korvan's own theme grown large.</summary>
    private static BiomeMusic StarEngine()
    {
        const string Theme =
            "1--5--45 | A---7-5- | 6--A--C- | B---7--- | 1--5--45 | 7---C-B- | A--6--4- | 5-----.. | "
            + "6-7-A-C- | B--7--4- | 5-7-B-7- | C---A--- | D--C--A- | C--A--6- | 7--B--D- | B-----..";
        return Arrange(
            nameof(StarEngine),
            new Harmony(128, -6, Minor, "1167 1345 6751 4677"),
            Theme,
            exploring:
            [
                new Track(Voices, "#", -35),
                Figure(SoftBass, "1--1--1-", -34, -1),
                Figure(Sequencer, "15A5C5A5", -37, 0, -0.35f),
                new Track(Lead, Theme, -33, 1).During(0, Verse),
                Figure(Celesta, "C..A..5. | A.....3. | 5..A..C. | E...C...", -34, 1, 0.3f).During(Verse, BiomeBars),
                new Track(Organ, "#", -39, 1).During(24, BiomeBars),
            ],
            percussion:
            [
                new Track(Kick, "x.o.", -38),
                new Track(Woodblock, "x..o..o.x..o.o..", -44) { Pan = 0.4f },
                new Track(Hat, ".x.x.x.x | .x.x.xox", -45) { Pan = -0.3f },
            ],
            kick: "x...x...x...x... | x...x...x...x.o.",
            bass: ".1A1.1A1.1A1.15A",
            arpeggio: "A5CA5CA5ECA5CA53"
        );
    }

    /// <summary>Builds a biome's layers. Its fights, boss and shop are scored alike, from its own harmony and rhythms.</summary>
    private static BiomeMusic Arrange(
        string name,
        Harmony harmony,
        string theme,
        Track[] exploring,
        Track[] percussion,
        string kick,
        string bass,
        string arpeggio
    )
    {
        const string Backbeat = "....x.......x... | ....x..o....x... | ....x.......x... | ....x..o..o.xoxx";

        // A key far below middle C is played an octave up, where the bass can still be heard on small speakers.
        int lift = harmony.Key < -3 ? 1 : 0;

        _Sc_simpleAudioEvent Layer(string layer, int bars, Track[] tracks, bool stereo = true) =>
            Piece(name + layer, new Score(harmony, bars, tracks) { IsStereo = stereo }, BiomeBars);

        return new BiomeMusic(
            Base: Layer("Base", BiomeBars, exploring),
            Percussion: Layer("Percussion", DrumBars, percussion),
            Combat: Layer(
                "Combat",
                Verse,
                [
                    new Track(Kick, kick, -32),
                    new Track(Snare, Backbeat, -35),
                    new Track(Cymbal, "x|.|.|.|.|.|.|.", -44) { Pan = -0.3f },
                    Figure(DrivingBass, bass, -32, lift - 2),
                    Figure(Sequencer, arpeggio, -37, lift, 0.4f),
                    new Track(Stab, "#..#..#. | ........", -37, lift).During(8, Verse),
                ]
            ),
            Boss: Layer(
                "Boss",
                Verse,
                [
                    new Track(Kick, "x.o.x.o.x.o.x.oo", -32),
                    new Track(Snare, Backbeat, -34),
                    new Track(WarDrum, "x..x..x. | x..x.oxo", -35),
                    new Track(Cymbal, "x|.|.|.", -42),
                    Figure(PowerChord, "1-.1-.1.1-.1-.11", -32, lift - 2),
                    Figure(DrivingBass, bass, -35, lift - 2),
                ],
                stereo: false
            ),
            Shop: Layer(
                "Shop",
                Verse,
                [
                    new Track(Keys, ".#....#.", -36),
                    Figure(Marimba, "1.3.5..A | .5.3.5..", -36, lift),
                    new Track(Shaker, "x.ox.ox.ox.o", -46),
                ],
                stereo: false
            ),
            BossTheme: Layer(
                "BossTheme",
                Verse,
                [
                    new Track(Brass, theme, -30, lift),
                    new Track(Lead, theme, -36, lift - 1) { Pan = -0.3f },
                    new Track(Voices, "#", -34, lift),
                    Figure(Sequencer, arpeggio, -37, lift, 0.4f),
                ]
            )
        );
    }
}
