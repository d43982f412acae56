namespace Korvan.Game;

/// <summary>Marks an object as a tree's wiggling picture. It has no behaviour.</summary>
public sealed class BDT_WiggleVisual : Component;
