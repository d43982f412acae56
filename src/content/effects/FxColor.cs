namespace Korvan.Content;

/// <summary>The colours of effects. Cyan and cobalt are the player's alone, and rose the enemies'.</summary>
public static class FxColor
{
    public static readonly Color Friendly = Color.Hex(0x4deeff);
    public static readonly Color Cobalt = Color.Hex(0x6a9cff);
    public static readonly Color Hostile = Color.Hex(0xff3860);
    public static readonly Color Fire = Color.Hex(0xffa726);
    public static readonly Color Gold = Color.Hex(0xffd23e);
    public static readonly Color Heal = Color.Hex(0x62f0a8);
    public static readonly Color Poison = Color.Hex(0xa6e22e);
    public static readonly Color Frost = Color.Hex(0xa8d4ff);
    public static readonly Color Shock = Color.Hex(0x9cf4ff);
    public static readonly Color Arcane = Color.Hex(0xb274ff);
    public static readonly Color Dust = Color.Hex(0xcfcbc8);
    public static readonly Color Smoke = Color.Hex(0x6a6684);
    public static readonly Color Bone = Color.Hex(0xe6cfa2);
    public static readonly Color Clay = Color.Hex(0xdd6a3c);
    public static readonly Color Plum = Color.Hex(0x3c1d5c);
    public static readonly Color Ink = Color.Hex(0x140f24);
}
