namespace Korvan.Game;

/// <summary>Azimech's animation states.</summary>
[Unbuilt]
public sealed class _Sc_azimechAnimstate : StateDriver;
