namespace Korvan.Game;

/// <summary>Takes a clone off the room's list and puts it to rest: its own, or the one that the boss holds.</summary>
public sealed class _Sc_DesactivateClone : CloneRemoval
{
    public bool fromBoss;
    public Shared<Entity?> clone = new();

    protected override void Act()
    {
        if ((fromBoss ? clone.Value : Owner) is not { } removed)
            return;
        Room.Require<_Sc_TriggerSalleEnemies>().addExteriorEnm(removed, add: false);
        PutToRest(removed);
    }
}
