namespace Korvan.Game;

/// <summary>Calls up clones of Vizav, unless the tree still holds the last one.</summary>
public sealed class BDT_CreateClone : AiAction
{
    /// <summary>The pool of the ordinary clone, and the row of the health table for both kinds.</summary>
    public const string Clone = "bossBiome1Clone";
    public const string OneAttackClone = "bossBiome1Clone1Attk";

    /// <summary>Carries the destination area.</summary>
    public Shared<Entity?> destinationMaster = new();

    /// <summary>How many are placed at random spots.</summary>
    public int cloneNumber;

    /// <summary>Receives each clone.</summary>
    public Shared<Entity?> prefabToSpawn = new();

    /// <summary>One clone is placed, at <see cref="fixedDestinationObject"/>.</summary>
    public bool fixedDestination = true;
    public Shared<Entity?> fixedDestinationObject = new();
    public bool callVariante;

    private _Sc_RandomPositionInCircle? _randomPosCircle;

    protected override void Act()
    {
        if (prefabToSpawn.Value != null)
        {
            Log.Info("alreadySet");
            return;
        }
        _randomPosCircle ??= destinationMaster.Value?.Get<_Sc_RandomPositionInCircle>();
        if (fixedDestination)
        {
            PlaceAt(fixedDestinationObject.Value);
            return;
        }
        for (int i = 0; i < cloneNumber && _randomPosCircle != null; i++)
        {
            _randomPosCircle.Instantiation(getCenter: false);
            PlaceAt(_randomPosCircle.currentObject);
        }
    }

    private void PlaceAt(Entity? spot)
    {
        if (spot == null || Pools.TakeEnemy(callVariante ? OneAttackClone : Clone) is not { } clone)
            return;
        prefabToSpawn.Value = clone;
        clone.Position = spot.Position;
        clone.SetParent(Owner.Parent);
        clone.Active = true;

        var spawn = clone.Require<_Sc_enemySpawnSteps>();
        spawn.PrepareSummoned(Owner.Require<_Sc_enemySpawnSteps>().spawnerParent!);
        spawn.spawnEnnemyFX();
        clone.Require<_Sc_SetDestinationCircle>()._randomPos = _randomPosCircle;
        var health = spawn._sc_charaHealthOpti;
        health.currentHealth = health.maxhealth = _Sc_EnemiesHealthManager.instance.getLife(Clone, health.isBoss);
        spawn.RoomFight!.addExteriorEnm(clone, add: true);
    }
}
