/*
 * Fills a room up to maxMinions. manualStart asks the base class for a volley, which calls
 * PlaceOne for each spot; that takes a minion from the pool, sets it up and counts it. Lost
 * minions must be reported through removeMinion, or the next request counts them as still alive.
 */
namespace Korvan.Game;

/// <summary>A room's summoner of minions, which tops their number up when an enemy asks.</summary>
public sealed class _Sc_SpawnMinions : Summoner
{
    public string minionName = "none";
    public int maxMinions = 5;
    public float delayminions = 0.3f;

    public int minionsAlive;
    public readonly List<_Sc_CharaHealthOpti> minionsList = [];

    private Entity? master;

    public void manualStart(Entity sourceMaster)
    {
        if (!canSummon)
            return;
        master = sourceMaster;
        // Only the missing ones are requested: with 5 allowed and 3 alive, 2.
        StartVolley(maxMinions - minionsAlive, delayminions);
    }

    public void removeMinion(_Sc_CharaHealthOpti minion)
    {
        // Only a listed minion lowers the count, so reporting the same one twice is harmless.
        if (minionsList.Remove(minion))
            minionsAlive--;
    }

    public void cancelMinions() => EndVolley();

    public void linkMinions() => Require<_Sc_VirivavoMinionLink>().createLinks(minionsList);

    protected override bool PlaceOne(Vector2 spot)
    {
        // A refusal is not counted as placed, so the volley tries again after its interval.
        if (Pools.TakeEnemy(minionName) is not { } minion)
            return false;
        minion.Position = spot;
        minion.SetParent(Entity);
        minion.Active = true;

        var spawn = minion.Require<_Sc_enemySpawnSteps>();
        spawn.PrepareSummoned(Entity);
        var death = minion.DeathHandler();
        death.isMinion = true;
        // Clears the drops, experience and objective step that the enemy may carry, so that a
        // summoned one does not grant them.
        death.forceSpawnCT = death.forceSpawnPsym = death.dropFixedCT = death.forceXp = death.isAnObjectiveStep = false;
        death.roomToOpen = null;
        var health = minion.Require<_Sc_CharaHealthOpti>();
        health.minionSPawner = Entity;
        health.maxhealth = health.currentHealth = _Sc_EnemiesHealthManager.instance.getLife(minionName, health.isBoss);
        // The link goes both ways: the master's list gets the minion's health, and the minion
        // remembers that list.
        if (master != null && master.Get<_Sc_BossSateliteLists>() is { } satellites)
        {
            satellites.AddMinion(health, add: true);
            health.minionMaster = satellites;
        }
        spawn.spawnEnnemyFX();
        minionsAlive++;
        minionsList.Add(health);
        return true;
    }
}
