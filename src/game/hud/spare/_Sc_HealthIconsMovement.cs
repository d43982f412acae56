namespace Korvan.Game;

/// <summary>Marks the health icons of the earlier HUD.</summary>
public sealed class _Sc_HealthIconsMovement : Component;
