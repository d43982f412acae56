namespace Korvan.Game;

public sealed partial class _Sc_hitEnnemyFeedback
{
    private const float BossDropDelay = 1.9f;
    private const float DropLockTime = 0.25f;

    public bool spawnCrebuk;

    /// <summary>A boss drops this many; others draw from the range below, ends included.</summary>
    public int crebukSpawnNumber = 1;
    public int minCrebukSpawnNew = 1;
    public int maxCrebukSpawnNew = 2;
    public bool spawnNanite;
    public int naniteSpawnNumber = 1;

    /// <summary>Drops no money at all.</summary>
    public bool isfinalBoss;

    private bool moneySpawned;
    private bool naniteSpawned;

    public void killEnemy()
    {
        _Sc_screenShakeTween.instance.Shake(isBoss ? 1 : 0.2f, 2.75f, shakeTrueCam: true);
        Flash();
        if (!isBoss)
        {
            Effects.Play(EffectTags.DeathEnemy, EffectPoint);
            DropMoney();
        }
        else if (!isfinalBoss)
        {
            RunAfter(BossDropDelay, DropMoney);
        }
    }

    public void instantiateCash(int newValue, bool isPinata)
    {
        if (!isfinalBoss)
            _Sc_debugMoneySpawner.instance.instantiateMoney(Figure.Position, Currency.Crebuks, newValue, isPinata);
    }

    public void instantiateCashLutin() => _Sc_debugMoneySpawner.instance.instantiateLutinMoney(Figure.Position);

    public void resetMoneySpawned() => moneySpawned = false;

    public void resetNaniteSpawned() => naniteSpawned = false;

    private void DropMoney()
    {
        if (spawnCrebuk && !moneySpawned)
        {
            moneySpawned = true;
            CallLater(DropLockTime, resetMoneySpawned);
            if (!isBoss)
                crebukSpawnNumber = Rng.Rules.Range(minCrebukSpawnNew, maxCrebukSpawnNew + 1);
            if (crebukSpawnNumber > 0)
                instantiateCash(crebukSpawnNumber, isPinata: false);
        }
        if (spawnNanite && !naniteSpawned)
        {
            naniteSpawned = true;
            CallLater(DropLockTime, resetNaniteSpawned);
            _Sc_debugMoneySpawner.instance.instantiateMoney(
                Figure.Position,
                Currency.Nanites,
                naniteSpawnNumber,
                ispinata: false
            );
        }
    }
}
