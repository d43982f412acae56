namespace Korvan.Game;

/// <summary>Finds a child of an object, or its spawner or parent.</summary>
public sealed class BDT_GetGameObjectInHierarchy : AiAction
{
    public Shared<Entity?> target = new();
    public bool getParent;
    public int childValue;
    public Shared<Entity?> storedTarget = new();

    protected override void Act()
    {
        var from = target.Value!;
        storedTarget.Value = getParent
            ? from.Get<_Sc_enemySpawnSteps>()?.spawnerParent ?? from.Parent
            : from[childValue];
    }
}
