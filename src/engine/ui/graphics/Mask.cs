namespace Korvan.Engine;

/// <summary>Cuts what is drawn, and what the pointer can reach, on and below its object to its rectangle.</summary>
public sealed class Mask : UiComponent;
