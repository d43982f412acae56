using static Korvan.Content.Instruments;

namespace Korvan.Content;

// The verse, chorus and bridge of each biome. A descant moves where its tune holds, and holds where it moves.
public static partial class Music
{
    /// <summary>D Dorian: a flute and a harp over still water. The bridge clouds over into the minor.</summary>
    private static BiomeMusic SunkenCourt() =>
        Arrange(
            nameof(SunkenCourt),
            verse: new(
                new(108, 2, Dorian, "1174 1345"),
                [
                    new(Strings, "#", -35, -1),
                    Figure(SoftBass, "1-----5- | 1--1----", -35, -2),
                    Figure(Harp, "15A.C.A5 | 15A.B.5. | 15A.C.A5 | 15AC....", -34, -1, -0.35f),
                ],
                new(
                    Flute,
                    "5--4-3-1 | 3---1-.1 | 2--4-7-6 | 6---4-.. | 5--4-3-5 | 7---5-3- | 4--6-A-6 | 5-----..",
                    -31
                ),
                new(
                    Celesta,
                    "A---.... | ..5.6.7. | B---.... | ..B.A.6. | A------- | ..C.B.7. | D------- | ..7.B.E.",
                    -34
                )
                {
                    Pan = 0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x.....x.x....... | x.....x.x.....o.", Backbeat, new(Tom, ".|.|.|............oox.", -38)),
                    "1.11.1A.1.11.5.. | 1.11.1A.1.1.5.A.",
                    [
                        Figure(
                            Zither,
                            "A..5..A.5.3.5... | A..5..A.C.A.5.3. | A..5..A.5.3.5... | 1.3.5.A.C.A.C.E.",
                            -35,
                            -1,
                            0.4f
                        ),
                    ]
                ),
            },
            chorus: new(
                new(108, 2, Dorian, "3741 3745"),
                [
                    new(Voices, "#", -35),
                    Figure(SoftBass, "1--1--5-", -34, -2),
                    Figure(Harp, "15ACECA5", -34, -1, -0.35f),
                ],
                new(
                    Flute,
                    "7--A-7-5 | 4---2-4- | 6--A-B-A | A---5-.. | 7--A-B-C | D--C-B-7 | A--6-4-6 | 5-----..",
                    -30
                ),
                new(Reed, "3---5--- | 7---4--- | 4---6--- | 5---3-2- | 3---5--- | 7---4--- | 4---1--- | 2---g-..", -33)
                {
                    Pan = 0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x.....x.x.o..... | x.....x.x.o...x.", BusyBackbeat, new(OpenHat, ".x.x.x.x", -44)),
                    "1.1A1.1A1.1A1.5A",
                    [Figure(Zither, "A535A535C5A5C5A5", -36, -1, 0.4f), new(Stab, "#..#..#. | ........", -37)]
                ),
            },
            bridge: new(
                new(108, 2, Minor, "6644 6377"),
                [
                    new(Glass, "#", -37, -1),
                    Figure(SoftBass, "1", -36, -2),
                    Figure(Marimba, "1..5..A. | ..5..3..", -36, 0, -0.35f),
                ],
                new(Reed, "3-----21 | 3---6--- | 4-----32 | 1------. | 3-----45 | 7---5-3- | 4---2--- | 2-----..", -31),
                new(Harp, ". | ..A.C.A. | . | ..6.A.D. | C... | ..E.C.7. | D...B... | 7.B.D.B.", -34) { Pan = 0.35f }
            )
            {
                Groove = new(
                    Kit("x..o.... | x.....o.", HalfTime, new(Tom, "..o...x...o..ox.", -37)),
                    "1..1..1. | 1..1.5A.",
                    [Figure(Zither, "1.11.1.15...3... | 1.11.1.1A...5...", -36, -1, 0.4f)]
                ),
            },
            percussion:
            [
                new(WarDrum, "x.....o. | x..o....", -37),
                new(HandDrum, "..xo..x...xo.o.. | ..xo..x...x..... | ..xo..x...xo.o.. | ..xo..x.o.x..oxo", -39)
                {
                    Pan = -0.3f,
                },
                new(Shaker, "o.xoo.xoo.xoo.xo", -45) { Pan = 0.4f },
            ],
            bridgePercussion: [new(WarDrum, "x|.", -39), new(HandDrum, "......o. | ...o..xo", -42) { Pan = -0.3f }]
        );

    /// <summary>E Phrygian: low brass, and anvils that keep the time. In the bridge the third is raised, like a glow.</summary>
    private static BiomeMusic EmberFoundry() =>
        Arrange(
            nameof(EmberFoundry),
            verse: new(
                new(120, 4, Phrygian, "1121 1672"),
                [
                    new(Organ, "#", -37, -1),
                    Figure(SoftBass, "1-.1-.1.", -34, -2),
                    Figure(Marimba, "1.5.1A.51.5.A.5. | 1.5.1A.51.5.....", -36, -1, 0.35f),
                ],
                new(
                    Brass,
                    "1-.1-3-5 | 5-4-3-1- | 2--4--6- | 5-----.. | 1-.1-3-5 | A--6--5- | 4--2--4- | 2---1-2-",
                    -31,
                    -1
                ),
                new(Zither, "5... | ....A.7. | 6... | .5.7.A75 | 3... | ....C.A. | B...7... | 6.4.6.B.", -34)
                {
                    Pan = -0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x..x..x.x..x.... | x..x..x.x..x..xo", Backbeat, new(Tom, ".|.|.|..........x.ox..", -38)),
                    "11.11.1.11.1A.1. | 11.11.1.11.1.5A.",
                    [
                        Figure(
                            PowerChord,
                            "1..1..1......... | 1..1..1...1.1--. | 1..1..1......... | 1..1..1.1-----..",
                            -35,
                            -1,
                            -0.3f
                        ),
                    ]
                ),
            },
            chorus: new(
                new(120, 4, Phrygian, "4432 4622"),
                [
                    new(Strings, "#", -35, -1),
                    Figure(SoftBass, "1-.1-.1.", -34, -2),
                    Figure(Marimba, "1.5A.5C.A.5A.5C.", -36, -1, 0.35f),
                ],
                new(
                    Brass,
                    "4-.4-6-A | A-7-6-4- | 5--7--5- | 6---4-2- | 4-.4-6-A | C--A--6- | B--6--4- | 2-----..",
                    -30,
                    -1
                ),
                new(Reed, "1------- | 4---1--- | 7------- | 6---B--- | A------- | 6---3--- | 4------- | B---6-4-", -33)
                {
                    Pan = -0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x..x..x.x.xx..x.", BusyBackbeat, new(OpenHat, "xxxx", -44)),
                    "1.111.111.111A5.",
                    [
                        Figure(PowerChord, "1-----1-----1-1- | 1-------..1.1.1.", -35, -2, -0.3f),
                        Figure(Sequencer, "1.51A.51.51.A535", -37, 0, 0.4f),
                    ]
                ),
            },
            bridge: new(
                new(120, 4, PhrygianMajor, "1121 4722"),
                [
                    new(Voices, "#", -36, -1),
                    Figure(SoftBass, "1-----1-", -35, -2),
                    Figure(Harp, "1..5..A. | 1..5.3..", -35, -1, 0.35f),
                ],
                new(Reed, "5---4323 | 1-----.. | 2-4-6-54 | 5-----.. | 6---A-6- | 7--6-4-2 | 4--32-4- | 2-----..", -31),
                new(Zither, "A... | ..5.A.C. | B... | ..A.5.3. | 4... | ..4.7.B. | 6... | ..6.4.2.", -34)
                {
                    Pan = -0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x..x.... | x..x..o.", HalfTime, new(Tom, "x..o..o.....x.o.", -37)),
                    "1..1..1.....1.1. | 1..1..1...A.5.1.",
                    [Figure(Sequencer, "..1...1...1..5A.", -37, -1, -0.4f)]
                ),
            },
            percussion:
            [
                new(WarDrum, "x..o..x.", -37),
                new(Anvil, "..x...xo | ..x..... | ..x...xo | ..x..o.x", -43) { Pan = -0.35f },
                new(Hat, "xoooxoooxoooxoxo", -46) { Pan = 0.35f },
            ],
            bridgePercussion:
            [
                new(HandDrum, "x..o..x.o.x..o.. | x..o..x.....oox.", -40),
                new(Anvil, "x|.", -46) { Pan = -0.35f },
            ]
        );

    /// <summary>B minor: a music box in a frozen library. The bridge is an old dance, with a leading note.</summary>
    private static BiomeMusic RimeArchive() =>
        Arrange(
            nameof(RimeArchive),
            verse: new(
                new(100, -1, Minor, "1637 4165"),
                [
                    new(Glass, "#", -36),
                    Figure(SoftBass, "1", -36, -2),
                    Figure(Keys, "1..5..A. | 1..5..C.", -35, -1, -0.3f),
                ],
                new(
                    Celesta,
                    "5-A-C-BA | A---6-.. | 5-7-C-B7 | B---7-.. | 6-A-D-CA | C---A-5- | 6-A-C-A6 | 7---5-..",
                    -31
                )
                {
                    Pan = 0.2f,
                },
                new(Flute, "3---5--- | 3-1-3-4- | 5------- | 4-2-4-5- | 6------- | 5---3--- | 3---1-3- | 2-----..", -33)
            )
            {
                Groove = new(
                    Kit("x..x....x.x..... | x..x....x.x...xo", Backbeat, new(Hat, "x.ox.ox.x.ox.oxo", -45)),
                    "1.1A.11.1.1A.15. | 1.1A.11.1.1.5.A.",
                    [
                        Figure(
                            Pizzicato,
                            "1.5.A.51.5A.C.A. | 1.5.A.51.5A.5.3. | 1.5.A.51.5A.C.A. | 135A35AC5ACE....",
                            -34,
                            0,
                            0.4f
                        ),
                    ]
                ),
            },
            chorus: new(
                new(100, -1, Minor, "6715 4677"),
                [new(Strings, "#", -35), Figure(SoftBass, "1--1", -35, -2), Figure(Harp, "15AC.5AC", -35, -1, -0.35f)],
                new(
                    Celesta,
                    "C--DC-A- | B--CB-7- | A-C-E-DC | B---7-5- | 6-A-D-C- | C-A-6-A- | B-7-4-7- | B---7-..",
                    -30
                )
                {
                    Pan = 0.2f,
                },
                new(Flute, "6---A--- | 7---4--- | 5---3--- | 5-----.. | 4---6--- | 6---3--- | 4---2--- | 2-----..", -32)
            )
            {
                Groove = new(
                    Kit("x..x..o.x.x...o.", BusyBackbeat, new(OpenHat, ".x.x.x.x", -45)),
                    "11A111A111A11A5A",
                    [Figure(Sequencer, "135A35AC5ACECA53", -37, -1, 0.4f), new(Stab, "#..#.... | ..#..#..", -37)]
                ),
            },
            bridge: new(
                new(100, -1, HarmonicMinor, "4141 6455"),
                [
                    new(Voices, "#", -37),
                    Figure(SoftBass, "1", -36, -2),
                    Figure(Pizzicato, "1..5..5. | 1..3..5.", -35, -1, -0.3f),
                ],
                new(Reed, "6--5--4- | 5--3--1- | 6--5--4- | 5-----.. | A--B--C- | D--A--6- | 5--7--B- | 7-----..", -32),
                new(Celesta, "....A.D. | ....C.A. | ....A.D. | ..E.C.A. | 6... | ....4.6. | B... | ..5.7.B.", -34)
                {
                    Pan = 0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x..x..o.", HalfTime, new(Tom, "......o.......xo | ......o...o.x.o.", -38)),
                    "1..1..A. | 1..1..5A",
                    [Figure(Zither, "A53A53A5 | A53A53C5", -37, 0, 0.4f)]
                ),
            },
            percussion:
            [
                new(Kick, "x......o..x.....", -38),
                new(Woodblock, "....x.......x..o | ....x........... | ....x.......x..o | ....x.....o.x...", -43)
                {
                    Pan = -0.4f,
                },
                new(Shaker, "xooxooxoxooxooxo", -46) { Pan = 0.4f },
            ],
            bridgePercussion: [new(Woodblock, "x.o.", -45) { Pan = -0.4f }, new(WarDrum, "x|.|.|.", -40)]
        );

    /// <summary>F sharp minor: clockwork under a choir, and the Korvan's theme grown large. The bridge floats, in Dorian.</summary>
    private static BiomeMusic StarEngine() =>
        Arrange(
            nameof(StarEngine),
            verse: new(
                new(128, -6, Minor, "1167 1345"),
                [
                    new(Voices, "#", -35),
                    Figure(SoftBass, "1--1--1-", -34, -1),
                    Figure(Sequencer, "15A5C5A5 | 15A5CA5.", -37, 0, -0.35f),
                ],
                new(
                    Lead,
                    "1--5--45 | A---7-5- | 6--A--C- | B---7-.. | 1--5--45 | 7---C-B- | A--6--4- | 5-----..",
                    -32,
                    1
                ),
                new(Celesta, "C... | ..C.B.A. | A... | ..4.7.B. | C... | ..5.7.E. | D...A... | B.7.5.7.", -34, 1)
                {
                    Pan = 0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x...x...x...x... | x...x...x...x.o.", Backbeat, new(Tom, ".|.|.|.........o.x.ox.", -38)),
                    ".1A1.1A1.1A1.15A",
                    [new(Stab, "..#....#..#..... | ..#....#....#... | ..#....#..#..... | #..#..#.........", -36)]
                ),
            },
            chorus: new(
                new(128, -6, Minor, "6751 4677"),
                [
                    new(Voices, "#", -36, 1),
                    new(Organ, "#", -38),
                    Figure(SoftBass, "1--1--1-", -34, -1),
                    Figure(Harp, "15ACECA5", -36, 0, -0.35f),
                ],
                new(
                    Lead,
                    "6-7-A-C- | B--7--4- | 5-7-B-7- | C---A-.. | D--C--A- | C--A--6- | 7--B--D- | B-----..",
                    -32,
                    1
                ),
                new(
                    Brass,
                    "3------- | 4---2--- | 2------- | 1---3-5- | 6------- | 6---3--- | 4------- | 2-4-7-4-",
                    -33,
                    1
                )
                {
                    Pan = 0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x...x...x...x... | x...x...x..ox.x.", BusyBackbeat, new(OpenHat, ".x.x.x.x", -43)),
                    "1A1A1A1A1A1A1A5A",
                    [Figure(Sequencer, "A5CA5CA5ECA5CA53", -36, 0, 0.4f), new(Stab, "#..#..#. | ........", -37)]
                ),
            },
            bridge: new(
                new(128, -6, Dorian, "4411 4377"),
                [
                    new(Glass, "#", -36, 1),
                    Figure(SoftBass, "1", -35, -1),
                    Figure(Keys, "1..5..B. | ..A..5..", -35, 0, -0.35f),
                ],
                new(
                    Flute,
                    "6------- | 4---6-A- | 5------- | ....3-5- | 6-----A- | C---7--- | B------- | 7---4-..",
                    -31,
                    1
                ),
                new(Celesta, "..D.A.6. | . | ..C.A.5. | A... | ..D.A.6. | ..E.C.7. | ..D.B.7. | ..4.7.B.", -35, 1)
                {
                    Pan = 0.3f,
                }
            )
            {
                Groove = new(
                    Kit("x.....o. | x..o....", HalfTime, new(Hat, "xooxooxoxooxooxo", -44)),
                    "1..1..1...1.A.1.",
                    [Figure(Sequencer, "1..5..A..5..C.A. | 1..5..A..5..E.C.", -36, 0, 0.4f)]
                ),
            },
            percussion:
            [
                new(Kick, "x.o.", -38),
                new(Woodblock, "x..o..o.x..o.o.. | x..o..o.x.......", -44) { Pan = 0.4f },
                new(Hat, ".x.x.x.x | .x.x.x.x | .x.x.x.x | .x.x.xox", -45) { Pan = -0.3f },
            ],
            bridgePercussion: [new(Woodblock, "xooo", -45) { Pan = 0.4f }, new(WarDrum, "x|.", -40)]
        );
}
