namespace Korvan.Game;

/// <summary>The animation states of one of Azimech's drones.</summary>
[Unbuilt]
public sealed class _Sc_AzimechDroneAnimState : StateDriver;
