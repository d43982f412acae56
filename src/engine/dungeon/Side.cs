namespace Korvan.Engine;

/// <summary>A side of a room; north is up.</summary>
public enum Side
{
    North,
    East,
    South,
    West,
}
