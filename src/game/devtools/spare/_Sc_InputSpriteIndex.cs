namespace Korvan.Game;

/// <summary>An older table from an input's code to its glyph.</summary>
public sealed class _Sc_InputSpriteIndex
{
    public List<(string inputCode, Sprite inputSprite)> inputList = [];
}
