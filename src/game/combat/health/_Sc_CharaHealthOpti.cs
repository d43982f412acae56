namespace Korvan.Game;

/// <summary>The health, damage and statuses of an enemy, a boss or a prop.</summary>
public partial class _Sc_CharaHealthOpti : Component
{
    /// <summary>A room has claimed this pooled enemy, so its pool does not hand it out even while it is inactive.</summary>
    public bool pickedByRoom;
}
