namespace Korvan.Game;

/// <summary>The rectangle in which teleporting shots reappear.</summary>
public sealed class _Sc_GetTeleportDestination : SpotPicker
{
    public Vector2 getDestination() => AnySpot();
}
