namespace Korvan.Game;

/// <summary>Lays down a room's reward in coins, once.</summary>
public sealed class _Sc_bossRoomSpawnMoney : Component
{
    public Template? crebukObj;
    public Template? naniteObj;
    public int minimumSpawn;
    public int maximumSpawn;
    public int naniteChance = 15;
    public float areaSize = 5;
    public float minWaitTime = 0.05f;
    public float maxWaitTime = 0.25f;

    private int lootNumber;

    protected override void OnStart() => lootNumber = Rng.Rules.Range(minimumSpawn, maximumSpawn);

    public void spawnMoney() => Run(Pay());

    private IEnumerator<Wait> Pay()
    {
        while (lootNumber > 0)
        {
            lootNumber--;
            yield return Wait.Seconds(Rng.Rules.Range(minWaitTime, maxWaitTime));
            var coin = Roll.From0To99.Below(naniteChance) ? naniteObj : crebukObj;
            coin?.Spawn(Position + Rng.Rules.InDisc() * areaSize);
        }
    }
}
