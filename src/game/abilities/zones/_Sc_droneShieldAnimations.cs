namespace Korvan.Game;

/// <summary>Opens and closes the drone that holds a dome up.</summary>
public sealed class _Sc_droneShieldAnimations : StartDeathAnimations;
