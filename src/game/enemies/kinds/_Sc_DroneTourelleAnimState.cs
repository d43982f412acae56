namespace Korvan.Game;

/// <summary>The animation states of a drone's turret.</summary>
public sealed class _Sc_DroneTourelleAnimState()
    : StateDriver("tourelle idle close", "tourelle idle open", "tourelle open", "tourelle tir");
