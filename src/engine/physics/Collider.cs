namespace Korvan.Engine;

/// <summary>A shape that blocks or senses other shapes.</summary>
public abstract class Collider : Component;
