namespace Korvan.Engine;

/// <summary>What a cell of the path grid holds, from the easiest to cross to the hardest.</summary>
internal enum Ground : byte
{
    Open,
    Hole,
    Wall,
}
