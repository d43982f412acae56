namespace Korvan.Game;

/// <summary>A set of points in a room, which an enemy visits in a fixed or a random order.</summary>
public sealed class _Sc_EnemyRandomPatrol : Component
{
    private const float RevealDelay = 0.35f;

    public int Id;
    public List<Entity> positionList = [];

    /// <summary>The index of the point last drawn.</summary>
    public int currentPosition;

    /// <summary>The set of a room that has this id; of several, the last.</summary>
    public static _Sc_EnemyRandomPatrol? Find(Entity room, int id) =>
        room.GetAllInChildren<_Sc_EnemyRandomPatrol>().FindLast(set => set.Id == id);

    /// <summary>The point <paramref name="newPos"/>, or a random one that is not the current one.</summary>
    public Entity? getNextPosition(bool random, int newPos)
    {
        if (!random)
            return positionList[newPos];
        var availablePositionList = positionList.Where((_, index) => index != currentPosition).ToList();
        if (availablePositionList.Count == 0)
            return null;
        var next = Rng.Rules.Pick(availablePositionList);
        currentPosition = positionList.LastIndexOf(next);
        return next;
    }

    /// <summary>Marks every point with an effect, and then changes their look.</summary>
    public void spawnAtAllDestination(string effectTag)
    {
        foreach (var point in positionList)
            Effects.Play(effectTag, point.Position);
        RunAfter(RevealDelay, Reveal);
    }

    private void Reveal()
    {
        foreach (var point in positionList)
        {
            if (point.Get<Renderer>() is not { } covered)
                continue;
            covered.Enabled = false;
            point[0].Require<Renderer>().Enabled = true;
            point.Parent![3].Active = true;
        }
    }
}
