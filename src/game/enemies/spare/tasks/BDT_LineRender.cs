namespace Korvan.Game;

/// <summary>Marks an object as a tree's line. It has no behaviour.</summary>
public sealed class BDT_LineRender : Component;
