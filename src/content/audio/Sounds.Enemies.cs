using static Korvan.Engine.Tone;

namespace Korvan.Content;

// Enemies, by what they are made of and how they attack.
public static partial class Sounds
{
    public static readonly _Sc_simpleAudioEvent EnemySpawnStart = Effect(
        Soft,
        [Swell(250, 1700, 0.7f), Sine(110, 0.15f).To(330).Attack(0.7f).Fm(1.5f, 2).Tremolo(12, 0.5f).Gain(0.6f)],
        takes: 4
    );

    public static readonly _Sc_simpleAudioEvent EnemySpawn = Effect(
        Normal - 2,
        [
            Thump(190, 0.16f).Gain(0.8f),
            Sine(300, 0.2f).To(760).Fm(1.5f, 3).Gain(0.45f),
            Blast(3000, 0.25f).Gain(0.6f),
            Debris(1400, 0.25f).Gain(0.3f),
        ],
        takes: 4
    );

    public static readonly _Sc_simpleAudioEvent ZombieRise = Effect(
        Normal - 1,
        [Growl(62, 88, 0.9f), Debris(700, 0.9f).Gain(0.6f), Rumble(0.7f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemyWindUp = Effect(
        Normal,
        [Rise(140, 420, 0.4f).Warning(0.4f).Tremolo(24, 0.5f), Swell(500, 2200, 0.4f).Gain(0.5f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent StoneWindUp = Effect(
        Normal,
        [
            Crackle(300, 0.08f).Warning(0.4f).Band(350, 1100, 3),
            Noise(0.08f).Warning(0.4f).Band(1500, 2200, 5).Gain(0.4f),
            Rise(70, 150, 0.4f).Warning(0.4f).Tremolo(14, 0.6f).Gain(0.7f),
        ],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent MetalWindUp = Effect(
        Normal,
        [Latch(520).Repeat(6, 0.065f, 1.5f, 1.15f).Gain(0.4f), Servo(130, 390, 0.35f).Gain(0.5f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent FleshWindUp = Effect(
        Normal,
        [
            Noise(0.08f).Warning(0.4f).Band(400, 1500, 6).Tremolo(26, 0.7f),
            Bubble(170).Repeat(4, 0.09f, 3, 1.2f).Gain(0.35f),
        ],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent CrystalWindUp = Effect(
        Normal - 1,
        [
            Sine(520, 0.1f).To(1040).Warning(0.4f).Fm(3.5f, 0.3f, 1.2f).Tremolo(21, 0.6f),
            Swell(1500, 3600, 0.4f).Gain(0.35f),
        ],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent SpiritWindUp = Effect(
        Normal,
        [
            Saw(196, 0.1f).To(330).Warning(0.4f).Detune(22).Vibrato(7, 0.4f).Band(500, 1300, 4),
            Swell(700, 1900, 0.4f).Gain(0.5f),
        ],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent EnemyShot = Effect(
        Soft + 2,
        [Sine(560, 0.16f).To(210).Fm(0.5f, 2.5f), Snap(1100, 0.04f).Gain(0.6f), Tail(900, 0.2f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent EnemyRapidShot = Effect(
        Soft,
        [Triangle(820, 0.08f).To(360).Drive(2), Snap(1600, 0.025f).Gain(0.7f), Tail(1200, 0.1f)],
        takes: 3,
        rest: ShortRest
    );

    public static readonly _Sc_simpleAudioEvent EnemyHeavyShot = Effect(
        Normal,
        [Sine(300, 0.32f).To(80).Fm(0.5f, 5), Thump(140, 0.22f), Blast(2200, 0.25f).Gain(0.6f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemySpreadShot = Effect(
        Normal - 1,
        [Sine(500, 0.16f).To(190).Fm(0.5f, 3).Repeat(3, 0.022f, 2, 0.85f), Blast(3200, 0.2f).Gain(0.9f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemyRingShot = Effect(
        Normal,
        [Bell(260, 0.45f).To(190), Thump(180, 0.14f).Gain(0.8f), Whoosh(1900, 450, 0.3f).Gain(0.6f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent EnemySniperAim = Cue(
        Soft + 2,
        [Sine(1480, 0.05f).Repeat(5, 0.11f, 1), Sine(740, 0.05f).Attack(0.5f).To(990).Gain(0.25f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemySniperShot = Effect(
        Normal + 1,
        [Zap(1800, 160, 0.25f), Snap(2900, 0.07f), Thump(190, 0.15f).Gain(0.8f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent EnemyMagicShot = Effect(
        Soft + 1,
        [
            Sine(700, 0.3f).To(420).Fm(1.41f, 2.2f).Vibrato(17, 0.8f),
            Knock(480, 0.04f).Gain(0.6f),
            Whoosh(2600, 900, 0.25f).Gain(0.45f),
        ],
        takes: 3,
        rest: ShortRest
    );

    public static readonly _Sc_simpleAudioEvent EnemySpit = Effect(
        Soft + 1,
        [Squelch(1900, 0.2f), Bubble(230).Gain(0.7f), Snap(900, 0.02f).Gain(0.5f)],
        takes: 3,
        rest: ShortRest
    );

    public static readonly _Sc_simpleAudioEvent EnemyLob = Effect(
        Normal - 1,
        [
            Sine(120, 0.17f).To(300),
            Noise(0.15f).Band(330, 700, 5).Gain(0.8f),
            Sine(900, 0.45f).To(1400).Attack(0.1f).Gain(0.1f),
        ]
    );

    public static readonly _Sc_simpleAudioEvent EnemySwing = Effect(Normal - 2, [Whoosh(1900, 420, 0.26f)], takes: 2);

    public static readonly _Sc_simpleAudioEvent EnemyBite = Effect(
        Normal - 1,
        [Growl(150, 110, 0.16f).Gain(0.6f), Snap(1700, 0.04f).Repeat(2, 0.035f).At(0.1f), Thump(260, 0.07f).At(0.12f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemyCharge = Effect(
        Normal,
        [Growl(85, 140, 0.55f), Whoosh(250, 1300, 0.6f).Gain(0.7f), Thump(130, 0.09f).Repeat(4, 0.12f).Gain(0.6f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemyJump = Effect(
        Soft,
        [Triangle(140, 0.2f).To(430), Whoosh(400, 1500, 0.22f).Gain(0.6f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemySlam = Effect(
        Loud,
        [Thump(125, 0.4f), Blast(2400, 0.35f).Gain(0.8f), Debris(900, 0.55f).Gain(0.5f), Crunch(520, 0.3f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemyBurrow = Effect(
        Soft + 1,
        [Grind(0.3f), Debris(1300, 0.6f).Gain(0.6f), Rumble(0.6f).Gain(0.6f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemySummon = Effect(
        Normal,
        [Choir(D3, 0.9f).Notes(0.1f, 0, 3, 6), Bell(311, 0.8f).At(0.3f).Gain(0.7f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent EnemyShield = Effect(
        Soft + 1,
        [Sine(160, 0.5f).To(320, 0.15f).Fm(2, 3, 1).Tremolo(20, 0.4f), Bell(960, 0.35f).Gain(0.3f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemyFuse = Cue(
        Normal - 2,
        [Blip(990, 0.06f).Repeat(7, 0.1f, 1), Steam(0.15f).Hold(0.6f).Gain(0.2f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemyScreech = Effect(
        Normal - 1,
        [Growl(420, 300, 0.45f), Sine(1500, 0.4f).To(1000).Attack(0.04f).Vibrato(32, 1.5f).Gain(0.3f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemyGrowl = Effect(
        Normal - 1,
        [Growl(92, 68, 0.65f), Noise(0.5f).Attack(0.1f).Band(500, 300, 3).Gain(0.3f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent ClayHit = Effect(
        Soft,
        [
            Snap(1900, 0.02f).Gain(0.8f),
            Knock(720, 0.07f),
            Metal(430, 0.06f).Low(2400).Gain(0.5f),
            Thump(280, 0.05f).Gain(0.5f),
            Debris(2400, 0.12f).At(0.02f).Gain(0.3f),
        ],
        takes: 4,
        rest: Rest
    );

    public static readonly _Sc_simpleAudioEvent ClayDeath = Effect(
        Normal + 1,
        [
            Thump(210, 0.18f),
            Snap(1700, 0.1f),
            Metal(640, 0.07f).Notes(0.05f, 0, 5, -3, 8, 2).Gain(0.4f),
            Debris(2100, 0.55f).Gain(0.7f),
        ],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent StoneHit = Effect(
        Soft,
        [
            Snap(1300, 0.025f),
            Knock(330, 0.06f).Gain(0.8f),
            Thump(210, 0.06f).Gain(0.55f),
            Debris(1500, 0.18f).At(0.015f).Gain(0.55f),
        ],
        takes: 4,
        rest: Rest
    );

    public static readonly _Sc_simpleAudioEvent StoneDeath = Effect(
        Normal + 2,
        [
            Thump(140, 0.32f),
            Blast(2200, 0.4f).Gain(0.8f),
            Debris(800, 0.85f),
            Thump(220, 0.08f).Repeat(3, 0.12f, -2, 0.7f).At(0.15f).Gain(0.5f),
        ],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent MetalHit = Effect(
        Soft,
        [
            Snap(2800, 0.02f).Gain(0.8f),
            Metal(560, 0.14f).Low(4500).Gain(0.7f),
            Metal(830, 0.07f).Gain(0.35f),
            Thump(280, 0.05f).Gain(0.55f),
        ],
        takes: 4,
        rest: Rest
    );

    public static readonly _Sc_simpleAudioEvent MetalDeath = Effect(
        Normal + 2,
        [
            Thump(170, 0.25f),
            Blast(5000, 0.3f).Gain(0.7f),
            Metal(310, 0.25f).Notes(0.09f, 0, 7, 3, 11).Gain(0.35f),
            Zap(700, 60, 0.5f).Gain(0.35f),
            Sparks(0.5f).Gain(0.35f),
        ],
        Chamber,
        2
    );

    public static readonly _Sc_simpleAudioEvent FleshHit = Effect(
        Soft,
        [
            Snap(1100, 0.025f).Gain(0.8f),
            Thump(250, 0.07f).Gain(0.7f),
            Squelch(1700, 0.12f),
            Bubble(380).At(0.03f).Gain(0.15f),
        ],
        takes: 4,
        rest: Rest
    );

    public static readonly _Sc_simpleAudioEvent FleshDeath = Effect(
        Normal + 1,
        [
            Thump(180, 0.2f),
            Squelch(2200, 0.38f),
            Growl(190, 70, 0.35f).Gain(0.5f),
            Bubble(260).Notes(0.07f, 0, 6, -3).At(0.12f).Gain(0.3f),
        ],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent CrystalHit = Effect(
        Soft - 1,
        [
            Metal(1480, 0.13f).Low(5500).Gain(0.7f),
            Shards(0.14f).Gain(0.4f),
            Knock(980, 0.03f).Gain(0.7f),
            Thump(330, 0.04f).Gain(0.6f),
        ],
        takes: 4,
        rest: Rest
    );

    public static readonly _Sc_simpleAudioEvent CrystalDeath = Effect(
        Normal + 1,
        [
            Shards(0.65f),
            Bell(1400, 0.3f).Notes(0.05f, 7, 3, 0, -5).Gain(0.4f),
            Snap(4000, 0.08f).Gain(0.8f),
            Thump(230, 0.14f),
        ],
        Hall,
        2
    );

    public static readonly _Sc_simpleAudioEvent SpiritHit = Effect(
        Soft - 1,
        [
            Snap(2200, 0.025f).Gain(0.7f),
            Sine(620, 0.1f).To(380).Fm(1.41f, 1.6f).Gain(0.5f),
            Noise(0.2f).Band(1300, 600, 5).Gain(0.7f),
            Thump(260, 0.05f).Gain(0.5f),
        ],
        takes: 4,
        rest: Rest
    );

    public static readonly _Sc_simpleAudioEvent SpiritDeath = Effect(
        Normal,
        [Choir(392, 0.7f).To(170), Whoosh(3600, 500, 0.6f).Gain(0.6f), Thump(200, 0.14f).Gain(0.7f)],
        Hall,
        2
    );
}
