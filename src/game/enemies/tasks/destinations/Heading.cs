namespace Korvan.Game;

/// <summary>One way to go: a point whose right axis looks along it, the marker of its end, and the index of the way back.</summary>
public sealed record Heading(Entity spawnPoint, Entity destination, int directionOppose = 0);
