namespace Korvan.Content;

/// <summary>The game's colours. Rose is kept for what hurts the player, and cyan for what is the player's.</summary>
public static class Palette
{
    // The only black, and the interface.
    public static readonly Color Ink = Color.Hex(0x140f24);
    public static readonly Color Plate = Color.Hex(0x252245);
    public static readonly Color Text = Color.Hex(0xf3ecdc);
    public static readonly Color TextSecondary = Color.Hex(0xa9a6cc);
    public static readonly Color TextDisabled = Color.Hex(0x6b6890);
    public static readonly Color Highlight = Color.Hex(0xffd23e);

    // Ours.
    public static readonly Color Ivory = Color.Hex(0xf3ecdc);
    public static readonly Color CobaltLight = Color.Hex(0x7db0ff);
    public static readonly Color Cobalt = Color.Hex(0x3a6fe0);
    public static readonly Color CobaltShade = Color.Hex(0x263c9c);
    public static readonly Color SaffronLight = Color.Hex(0xffe07a);
    public static readonly Color Saffron = Color.Hex(0xffa726);
    public static readonly Color SaffronShade = Color.Hex(0xd4601c);

    // Theirs.
    public static readonly Color Bone = Color.Hex(0xe6cfa2);
    public static readonly Color ClayLight = Color.Hex(0xffb07c);
    public static readonly Color Clay = Color.Hex(0xdd6a3c);
    public static readonly Color PlumLight = Color.Hex(0xd08ae0);
    public static readonly Color Plum = Color.Hex(0x8c46ab);

    // Metals.
    public static readonly Color BrassLight = Color.Hex(0xffeaa0);
    public static readonly Color Brass = Color.Hex(0xd9a040);
    public static readonly Color BrassShade = Color.Hex(0x8c5428);
    public static readonly Color Bronze = Color.Hex(0x8f7040);
    public static readonly Color IronLight = Color.Hex(0x8f8fb5);
    public static readonly Color Iron = Color.Hex(0x4c4a6e);
    public static readonly Color IronShade = Color.Hex(0x2b2745);
    public static readonly Color SteelLight = Color.Hex(0xf0f6ff);
    public static readonly Color Steel = Color.Hex(0xa9b8d4);

    // Signals, never used in scenery.
    public static readonly Color Cyan = Color.Hex(0x4deeff);
    public static readonly Color Rose = Color.Hex(0xff3860);
    public static readonly Color RoseRim = Color.Hex(0x3a0620);

    // Bright accents.
    public static readonly Color Gold = Color.Hex(0xffd23e);
    public static readonly Color Violet = Color.Hex(0xb274ff);
    public static readonly Color Mint = Color.Hex(0x62f0a8);

    // Pickups.
    public static readonly Color Crebuk = Color.Hex(0xffd23e);
    public static readonly Color Nanite = Color.Hex(0xb274ff);
    public static readonly Color Scrap = Color.Hex(0xa9b8d4);
    public static readonly Color Key = Color.Hex(0xd9a040);
    public static readonly Color Heart = Color.Hex(0xff7060);
    public static readonly Color Energy = Color.Hex(0x4deeff);

    // Rarities.
    public static readonly Color Common = Color.Hex(0xa9b8d4);
    public static readonly Color Epic = Color.Hex(0xb274ff);
    public static readonly Color Legendary = Color.Hex(0xffd23e);

    // Branches of passives.
    public static readonly Color Attack = Color.Hex(0xffa726);
    public static readonly Color Survival = Color.Hex(0x62f0a8);
}
