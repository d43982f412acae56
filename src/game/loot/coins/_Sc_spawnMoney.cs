namespace Korvan.Game;

/// <summary>A prop that breaks at a touch and may leave a few coins lying.</summary>
public sealed class _Sc_spawnMoney : Component
{
    private const float BreakTime = 0.75f;
    private const float CoinInterval = 0.2f;

    public Template? moneyToSpawn;
    public float chanceToSpawn = 50;
    public float areaSize = 1;
    public int maxLootNumber = 1;

    private bool alreadyTriggered;
    private int lootNumber;

    protected override void OnCreated() => lootNumber = Rng.Rules.Range(1, maxLootNumber + 1);

    protected override void OnTriggerEnter(Collider other)
    {
        if (alreadyTriggered || other.Entity.Tag is not (Tags.Player or Tags.Bullet))
            return;
        alreadyTriggered = true;
        if (Roll.From0To99.Below(chanceToSpawn) && moneyToSpawn is not null)
            Run(Spill(moneyToSpawn));
        if (Entity[0].TryGet(out Animator? objAnimator))
            objAnimator.SetBool("death", true);
        Entity.Destroy(BreakTime);
    }

    private IEnumerator<Wait> Spill(Template coin)
    {
        for (; lootNumber > 0; lootNumber--)
        {
            coin.Spawn(Position + Rng.Rules.InDisc() * areaSize);
            yield return Wait.Seconds(CoinInterval);
        }
    }
}
