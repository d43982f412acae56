using static Korvan.Engine.Tone;

namespace Korvan.Content;

// Menus, rewards, and the stingers that mark the turns of a run.
public static partial class Sounds
{
    public static readonly _Sc_simpleAudioEvent Click = Cue(
        Soft - 1,
        [Knock(1250, 0.035f), Snap(3000, 0.012f).Gain(0.6f), Thump(380, 0.035f).Gain(0.7f)]
    );

    public static readonly _Sc_simpleAudioEvent Hover = Cue(
        Faint - 2,
        [Sine(D6, 0.05f).Fm(2, 0.5f), Snap(4200, 0.008f).Gain(0.3f)]
    );

    public static readonly _Sc_simpleAudioEvent Confirm = Cue(
        Soft + 2,
        [Chime(D5, 0.22f).Notes(0.06f, 7, 12), Thump(300, 0.05f).Gain(0.5f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent Back = Cue(
        Soft,
        [Chime(D5, 0.14f).Notes(0.055f, 0, -5), Snap(1500, 0.015f).Gain(0.3f)]
    );

    public static readonly _Sc_simpleAudioEvent Denied = Cue(
        Soft + 2,
        [Blip(165, 0.11f).Hold(0.03f).Detune(35).Repeat(2, 0.12f, -1)]
    );

    public static readonly _Sc_simpleAudioEvent MenuOpen = Cue(
        Soft + 1,
        [Whoosh(500, 3000, 0.2f).Gain(0.6f), Chime(D4, 0.25f).Notes(0.05f, 0, 7, 12), Latch(1200).At(0.1f).Gain(0.25f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent MenuClose = Cue(
        Soft,
        [Whoosh(2600, 450, 0.2f).Gain(0.6f), Chime(D4, 0.18f).Notes(0.05f, 12, 7, 0)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent PageTurn = Effect(
        Soft - 1,
        [Whoosh(1100, 4200, 0.16f), Snap(2600, 0.04f).At(0.13f).Gain(0.5f)],
        takes: 3
    );

    public static readonly _Sc_simpleAudioEvent PressStart = Cue(
        Loud,
        [
            Thump(140, 0.5f),
            Bell(D5, 1.2f).Notes(0.06f, 0, 7, 12, 14).Gain(0.5f),
            Horn(D3, 0.1f, 1.1f).Notes(0, 0, 7).Gain(0.35f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent ChipEquip = Cue(
        Soft + 3,
        [Latch(1050), Thump(280, 0.06f), Blip(A5, 0.07f).Notes(0.05f, 0, 7).At(0.05f).Gain(0.5f)]
    );

    public static readonly _Sc_simpleAudioEvent ChipRemove = Cue(
        Soft + 1,
        [Latch(820), Blip(A5, 0.07f).Notes(0.05f, 0, -7).At(0.03f).Gain(0.5f), Steam(0.12f).Gain(0.2f)]
    );

    public static readonly _Sc_simpleAudioEvent PartEquip = Cue(
        Normal,
        [
            Servo(220, 400, 0.1f).Gain(0.4f),
            Latch(440).At(0.13f),
            Thump(190, 0.14f).At(0.13f),
            Chime(D5, 0.3f).At(0.16f).Gain(0.4f),
        ],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent PartUnlockOpen = Cue(
        Normal - 1,
        [Latch(600).Repeat(3, 0.07f, 2), Steam(0.35f).At(0.15f).Gain(0.3f), Bell(A4, 0.5f).At(0.2f).Gain(0.6f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent PartUnlock = Cue(
        Loud,
        [
            Rise(110, D5, 0.45f).Gain(0.5f),
            Metal(D4, 0.7f).At(0.45f).Gain(0.7f),
            Thump(160, 0.3f).At(0.45f),
            Chime(D5, 0.8f).Notes(0.07f, 0, 7, 12, 16).At(0.47f).Gain(0.5f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent LevelUp = Cue(
        Loud,
        [
            Chime(D5, 0.6f).Notes(0.07f, 0, 4, 7, 12, 16, 19),
            Horn(D4, 0.2f, 0.8f).Notes(0, 0, 7, 16).At(0.28f).Gain(0.35f),
            Whoosh(600, 6000, 0.5f).Gain(0.3f),
            Thump(170, 0.25f).At(0.28f).Gain(0.8f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Victory = Cue(
        Loud,
        [
            Horn(D4, 0.07f, 0.25f).Notes(0.13f, 0, 7, 5).Gain(0.7f),
            Horn(D4, 0.4f, 0.8f).Notes(0, 7, 12, 16).At(0.39f).Gain(0.45f),
            Thump(150, 0.3f).At(0.39f).Gain(0.7f),
            Bell(D6, 0.9f).At(0.39f).Gain(0.35f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent ExperienceGain = Cue(
        Soft + 1,
        [Pluck(A4, 0.3f).Notes(0.05f, 0, 5, 12), Whoosh(900, 3200, 0.25f).Gain(0.3f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent PassiveReveal = Cue(
        Soft + 1,
        [Whoosh(1200, 4200, 0.15f).Gain(0.7f), Pluck(D5, 0.35f).At(0.07f)],
        Chamber
    );

    public static readonly _Sc_simpleAudioEvent SurvivalLearn = Cue(
        Normal + 2,
        [Thump(120, 0.22f), Thump(150, 0.18f).At(0.16f), Bell(A4, 0.9f).Notes(0.08f, -5, 0, 4).Gain(0.8f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent AttackLearn = Cue(
        Normal + 2,
        [Thump(200, 0.18f), Horn(A3, 0.06f, 0.3f).Notes(0.07f, 0, 7).Gain(0.6f), Bell(A4, 0.6f).At(0.14f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent EnergyLearn = Cue(
        Normal + 2,
        [Thump(200, 0.18f), Bell(A4, 0.8f).Notes(0.05f, 0, 7, 12), Sparkle(A6).At(0.12f).Gain(0.2f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent RewardAppear = Cue(
        Normal,
        [
            Whoosh(500, 3400, 0.2f).Gain(0.5f),
            Thump(210, 0.14f).At(0.12f),
            Chime(A5, 0.45f).Notes(0.05f, 0, 5).At(0.12f).Gain(0.6f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent RewardCountLoop = Loop(
        Soft - 2,
        0.56f,
        [],
        [Chime(D6, 0.06f).Notes(0.07f, 0, 2, 0, 4, 0, 2, 0, 7)]
    );

    public static readonly _Sc_simpleAudioEvent RewardCountEnd = Cue(
        Normal,
        [Bell(D6, 0.6f).Notes(0.04f, 0, 7), Coin(2349).Gain(0.4f), Thump(240, 0.1f).Gain(0.7f)],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Unlocked = Cue(
        Loud,
        [
            Latch(700).Gain(0.6f),
            Pluck(D4, 0.8f).Notes(0.09f, 0, 7, 12, 14, 16).At(0.05f).Gain(0.7f),
            Choir(D4, 1.3f).Notes(0, 0, 7, 16).At(0.35f).Gain(0.3f),
            Bell(A6, 1).At(0.5f).Gain(0.4f),
        ],
        Vault
    );

    public static readonly _Sc_simpleAudioEvent QuestStart = Cue(
        Loud - 1,
        [
            Horn(A3, 0.07f, 0.25f).Notes(0.14f, 0, 0),
            Horn(D4, 0.3f, 0.7f).Notes(0, 0, 7).At(0.28f).Gain(0.7f),
            Thump(150, 0.2f).Repeat(3, 0.14f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent Failure = Cue(
        Normal + 2,
        [
            Horn(D4, 0.1f, 0.35f).Notes(0.2f, 0, -2),
            Horn(D3, 0.3f, 0.9f).Notes(0, 0, 6).At(0.4f).Gain(0.7f),
            Thump(120, 0.4f).At(0.4f),
        ],
        Hall
    );

    public static readonly _Sc_simpleAudioEvent GameOver = Cue(
        Loud + 1,
        [
            Thump(105, 0.9f),
            Metal(73.4f, 2.2f).Gain(0.6f),
            Choir(D3, 1.8f).Notes(0, 0, 3, 7).Gain(0.3f),
            Blast(2000, 0.6f).Gain(0.4f),
            Crunch(380, 0.7f),
        ],
        Vault
    );

    /// <summary>In the major key of the credits, whose music plays on under it.</summary>
    public static readonly _Sc_simpleAudioEvent GameWon = Cue(
        Loud + 1,
        [
            Thump(105, 0.9f),
            Horn(D3, 0.9f, 1.3f).Notes(0, 0, 7, 12, 16).Gain(0.5f),
            Choir(D4, 1.8f).Notes(0, 0, 4, 7).Gain(0.3f),
            Bell(D5, 1.4f).Notes(0.09f, 0, 4, 7, 12).Gain(0.35f),
            Blast(2000, 0.6f).Gain(0.3f),
        ],
        Vault
    );
}
