namespace Korvan.Game;

/// <summary>Takes the next point of one of the room's patrol sets, or marks all its points with an effect.</summary>
public sealed class BDT_getpatrolDestination : AiCondition
{
    public int idToGet;
    public Shared<Entity?> destination = new();
    public bool destinationIsRandom = true;
    public int defaultDestination;
    public Shared<int> currentPosition = 0;
    public bool spawnFxAtAllDestination;
    public string? fxName;

    protected override bool Holds()
    {
        if (_Sc_EnemyRandomPatrol.Find(Room, idToGet) is not { } _patrolToUse)
            return false;
        if (!spawnFxAtAllDestination)
        {
            destination.Value = _patrolToUse.getNextPosition(destinationIsRandom, defaultDestination);
            currentPosition.Value = _patrolToUse.currentPosition;
        }
        else if (Effects.IsNamed(fxName))
        {
            _patrolToUse.spawnAtAllDestination(fxName);
        }
        return true;
    }
}
