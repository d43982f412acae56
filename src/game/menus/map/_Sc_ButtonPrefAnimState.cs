namespace Korvan.Game;

/// <summary>The four looks of a room's button.</summary>
public sealed class _Sc_ButtonPrefAnimState() : StateDriver("Normal", "Highlighted", "Unselected", "Pressed")
{
    public const int Normal = 0;
    public const int Highlighted = 1;
    public const int Unselected = 2;
    public const int Pressed = 3;

    public void SetSate(int state) => setState(state);
}
