namespace Korvan.Game;

/// <summary>Opens and closes the device in the middle of a slow zone.</summary>
public sealed class _Sc_slowZoneAnimations : StartDeathAnimations;
