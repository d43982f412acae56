namespace Korvan.Engine;

/// <summary>What a cell of a room map is made of.</summary>
public enum Terrain
{
    Wall,
    Floor,
    LowWall,
    Hole,
}
