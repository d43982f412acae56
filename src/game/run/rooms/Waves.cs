namespace Korvan.Game;

/// <summary>One wave of a room's fight.</summary>
public sealed class Waves(int id)
{
    public readonly int ID = id;
    public readonly List<Entity> ennemyList = [];

    /// <summary>How many are still to be killed.</summary>
    public int enemyCount;
}
