namespace Korvan.Game;

/// <summary>The tints of a room's floor on the map, without and with the player in it.</summary>
public sealed class _Sc_colorHolder : Singleton<_Sc_colorHolder>
{
    public Color colorHolder_spriteMapColor = new(0, 0, 1);
    public Color colorHolder_spriteMapColorActive = new(0, 1, 1);
}
