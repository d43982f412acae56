namespace Korvan.Game;

/// <summary>The glyph of each action on each device.</summary>
public sealed class InputMapping
{
    public List<MappingData> Data = [];

    public Sprite? GetSprite(ActionType action, ContolsType device) =>
        Data.Find(entry => entry.action == action) is not { } glyphs
            ? null
            : device switch
            {
                ContolsType.Keyboard => glyphs.iconKeyboard,
                ContolsType.JoystickPS => glyphs.iconPS,
                ContolsType.JoystickXBOX => glyphs.iconXBox,
                _ => glyphs.iconDefault,
            };

    /// <summary>One action's glyphs.</summary>
    public sealed record MappingData(
        ActionType action,
        Sprite iconKeyboard,
        Sprite iconPS,
        Sprite iconXBox,
        Sprite iconDefault
    );
}
