namespace Korvan.Game;

/// <summary>Marks the object from which a golem aims its laser.</summary>
public sealed class _Sc_GolemAimLaser : Component;
