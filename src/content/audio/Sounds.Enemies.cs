using static Korvan.Engine.Tone;

namespace Korvan.Content;

// Enemies, by what they are made of and how they attack, and the bosses.
public static partial class Sounds
{
    public static readonly _Sc_simpleAudioEvent EnemySpawnStart = Effect(
        Soft,
        [Swell(250, 1700, 0.7f), Sine(110, 0.15f).To(330).Attack(0.7f).Fm(1.5f, 2).Tremolo(12, 0.5f).Gain(0.6f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemySpawn = Effect(
        Normal - 1,
        [Thump(190, 0.18f), Sine(300, 0.2f).To(760).Fm(1.5f, 3).Gain(0.45f), Blast(3000, 0.25f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent ZombieRise = Effect(
        Normal - 1,
        [Growl(62, 88, 0.9f), Debris(700, 0.9f).Gain(0.6f), Rumble(0.7f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemyWindUp = Effect(
        Soft + 1,
        [Rise(140, 420, 0.4f).Tremolo(24, 0.5f), Swell(500, 2200, 0.4f).Gain(0.5f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemyShot = Effect(
        Soft,
        [Sine(560, 0.16f).To(210).Fm(0.5f, 2.5f), Snap(1100, 0.04f).Gain(0.45f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent EnemyRapidShot = Effect(
        Soft - 2,
        [Triangle(820, 0.08f).To(360).Drive(2), Snap(1600, 0.025f).Gain(0.5f)],
        takes: 2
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
        [Bell(260, 0.5f).To(190), Thump(180, 0.16f), Whoosh(1900, 450, 0.3f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemySniperAim = Cue(
        Soft,
        [Sine(1480, 0.05f).Repeat(5, 0.11f, 1), Sine(740, 0.05f).Attack(0.5f).To(990).Gain(0.25f)]
    );

    public static readonly _Sc_simpleAudioEvent EnemySniperShot = Effect(
        Normal + 1,
        [Zap(1800, 160, 0.25f), Snap(2900, 0.07f), Thump(190, 0.15f).Gain(0.8f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent EnemyMagicShot = Effect(
        Soft + 1,
        [Sine(700, 0.35f).To(420).Fm(1.41f, 2.5f).Vibrato(17, 0.8f), Whoosh(2600, 900, 0.25f).Gain(0.4f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent EnemySpit = Effect(
        Soft + 1,
        [Squelch(1900, 0.2f), Bubble(230).Gain(0.8f)],
        takes: 2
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
        [Thump(125, 0.4f), Blast(2400, 0.35f).Gain(0.8f), Debris(900, 0.55f).Gain(0.5f)],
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
        [Metal(430, 0.06f).Low(2400), Snap(1500, 0.04f).Gain(0.8f), Thump(280, 0.06f).Gain(0.7f)],
        takes: 2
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
        [Snap(800, 0.06f), Thump(210, 0.07f), Debris(1800, 0.12f).Gain(0.5f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent StoneDeath = Effect(
        Normal + 2,
        [
            Thump(140, 0.32f),
            Blast(2200, 0.4f).Gain(0.8f),
            Debris(800, 0.85f),
            Thump(220, 0.08f).Repeat(3, 0.12f, -2, 0.7f).At(0.15f).Gain(0.5f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent MetalHit = Effect(
        Soft,
        [Metal(560, 0.15f), Snap(3200, 0.03f).Gain(0.7f), Thump(280, 0.05f).Gain(0.6f)],
        takes: 2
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
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent FleshHit = Effect(
        Soft,
        [Thump(250, 0.08f), Squelch(1700, 0.1f).Gain(0.9f)],
        takes: 2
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
        [Metal(1850, 0.13f), Shards(0.12f).Gain(0.6f), Thump(330, 0.04f).Gain(0.6f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent CrystalDeath = Effect(
        Normal + 1,
        [
            Shards(0.65f),
            Bell(1400, 0.3f).Notes(0.05f, 7, 3, 0, -5).Gain(0.4f),
            Snap(4000, 0.08f).Gain(0.8f),
            Thump(230, 0.14f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent SpiritHit = Effect(
        Soft - 1,
        [Sine(720, 0.13f).To(430).Fm(1.41f, 2), Snap(2600, 0.06f).Gain(0.5f)],
        takes: 2
    );

    public static readonly _Sc_simpleAudioEvent SpiritDeath = Effect(
        Normal,
        [Choir(392, 0.7f).To(170), Whoosh(3600, 500, 0.6f).Gain(0.6f), Thump(200, 0.14f).Gain(0.7f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent BossSpawn = Cue(
        Huge,
        [
            Swell(120, 1400, 0.9f).Gain(0.5f),
            Thump(100, 1).At(0.9f),
            Metal(73.4f, 2).At(0.9f).Gain(0.6f),
            Horn(73.4f, 0.7f, 1.2f).Notes(0, 0, 7, 13).At(0.9f).Gain(0.35f),
            Rumble(2).At(0.9f).Gain(0.6f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent BossRoar = Effect(
        Huge,
        [
            Growl(78, 52, 1.6f),
            Growl(160, 98, 1.4f).Gain(0.6f),
            Noise(1).Attack(0.15f).Hold(0.4f).Band(1100, 450, 2).Gain(0.45f),
            Rumble(1.6f).Gain(0.6f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent BossPhase = Cue(
        Huge,
        [
            Rise(55, A3, 0.6f).Gain(0.6f),
            Metal(110, 1.6f).At(0.6f).Gain(0.7f),
            Thump(115, 0.7f).At(0.6f),
            Choir(A3, 1.3f).Notes(0, 0, 1, 7).At(0.5f).Gain(0.3f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent BossDeath = Cue(
        Huge + 1,
        [
            Blast(4500, 0.45f).Repeat(6, 0.22f).Gain(0.55f),
            Thump(150, 0.3f).Repeat(6, 0.22f, 1).Gain(0.6f),
            Growl(130, 38, 1.6f).Gain(0.5f),
            Thump(95, 1.3f).At(1.45f),
            Blast(7000, 2).At(1.45f),
            Debris(1200, 2).At(1.5f).Gain(0.35f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent BossSalvo = Effect(
        Loud - 1,
        [Sine(380, 0.2f).To(110).Fm(0.5f, 4).Repeat(4, 0.075f, 1), Blast(3600, 0.14f).Repeat(4, 0.075f).Gain(0.8f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent BossSlam = Effect(
        Huge,
        [
            Thump(100, 0.75f),
            Blast(3000, 0.6f).Gain(0.8f),
            Metal(88, 0.7f).Gain(0.4f),
            Debris(800, 1.1f).Gain(0.45f),
            Rumble(1.2f).Gain(0.7f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent BossHandMove = Effect(
        Normal,
        [Servo(85, 130, 0.45f), Grind(0.4f).Gain(0.6f), Whoosh(200, 800, 0.6f).Gain(0.6f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent BossOrbCharge = Effect(
        Normal,
        [Sine(90, 0.15f).To(360).Attack(0.9f).Fm(1.5f, 1, 6).Tremolo(13, 0.5f), Swell(300, 2800, 0.9f).Gain(0.4f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent BossOrbLaunch = Effect(
        Loud,
        [Sine(420, 0.7f).To(70).Fm(1.5f, 6).Tremolo(18, 0.4f), Thump(130, 0.3f), Whoosh(2200, 300, 0.5f).Gain(0.5f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent BladeSummon = Effect(
        Normal,
        [Whoosh(1500, 6500, 0.35f).Gain(0.7f), Metal(1320, 0.8f).Attack(0.12f), Bell(330, 0.5f).At(0.1f).Gain(0.5f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent BladeStrike = Effect(
        Loud,
        [
            Whoosh(4200, 600, 0.16f).Gain(0.7f),
            Metal(480, 0.6f).At(0.09f).Gain(0.7f),
            Thump(160, 0.28f).At(0.09f),
            Snap(3200, 0.08f).At(0.09f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent LavaErupt = Effect(
        Loud - 1,
        [Flame(0.9f), Thump(110, 0.35f), Bubble(120).Notes(0.09f, 0, 5, -2, 7, 3).Gain(0.5f), Steam(0.8f).Gain(0.2f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent LavaSplash = Effect(
        Normal - 1,
        [Squelch(1000, 0.35f), Thump(150, 0.16f), Steam(0.7f).At(0.05f).Gain(0.35f)]
    );

    public static readonly _Sc_simpleAudioEvent Fragment = Effect(
        Normal - 1,
        [Snap(2400, 0.08f), Thump(240, 0.12f), Sine(900, 0.1f).To(380).Repeat(4, 0.025f, 2).Gain(0.4f)]
    );
}
