namespace Korvan.Game;

public sealed partial class _Sc_TriggerSalleEnemies
{
    private const int LastS208ProgressWave = 2;
    private const float S042Damage = 35;

    private static readonly Wait forceDeathWFS = Wait.Seconds(0.2f);

    public bool isS102;
    public bool isS104;
    public bool isS106;
    public bool isS108;
    public bool isS110;
    public bool isS201;
    public bool isS202;
    public bool isS208;
    public bool isS303;
    public bool isS305;
    public bool isS306;

    public _Sc_Chest? S102chest;
    public _Sc_spawnObject_S104? _sc_S104Spawner;
    public _Sc_interact_SalleSpe201? _ldo201;
    public _Sc_interact_S202? interactS202;
    public _Sc_Interact_S208? interactS208;
    public _Sc_interactS303? _sc_interactS303;
    public _Sc_interactS305? _sc_interactS305;
    public _Sc_interactS306? _sc_interactS306;
    public float delayBetweenS201Waves = 2;

    public float S042Chance = 25;
    public int baseS042ReverseNumber = 5;

    /// <summary>The table's last wave is fought too.</summary>
    public bool S303activated;

    /// <summary>A special room with rules of its own for its fight and its doors.</summary>
    public bool IsSpecialTrial => Rules != FightRules.Ordinary;

    public bool HoldsPlayer => polyColl == null || (Sc_Cerveau.Exists && polyColl.Contains(ThePlayer.Hub.Position));

    /// <summary>Ends the fight at once; the enemies that are left die without being counted.</summary>
    public void S102ForcedEndFight()
    {
        fightIsOver = true;
        Run(forceDeathS102());
        endFight();
    }

    public void endWaveS208()
    {
        StandDown();
        SwitchTriggers(true);
        var pedestal = interactS208!;
        pedestal.currentPhase++;
        pedestal.setSocleState(ending: false);
        pedestal.launchAnim();
        pedestal.inCombat = false;
        if (currentWave <= LastS208ProgressWave)
            pedestal.setProgressObjUpAnim();
    }

    /// <summary>Gives up the waves that have not been called. The room counts as cleared, as it does after its last.</summary>
    public void ForgoWaves()
    {
        if (fightIsOver)
            return;
        fightIsOver = true;
        OnRoomVisitedDelegate.ClearedRoom();
    }

    public void launchS306EclairSound() => _sc_interactS306?.eclairSound();

    private static void PulseReverseArea(string pool) =>
        Effects
            .Place(pool, ThePlayer.Hub.Position, parent: ThePlayer.Hub.Entity)
            ?.Get<_Sc_ReverseArea>()
            ?.ManualStart(1, S042Damage);

    /// <summary>A player who has walked out while the set piece was stirring would be shut out of the fight for good.</summary>
    private IEnumerator<Wait> StartFightOnReturn()
    {
        while (!HoldsPlayer)
            yield return Wait.Frame;
        startFight();
    }

    private IEnumerator<Wait> forceDeathS102()
    {
        Entity[] doomed =
        [
            .. Rules.WavesKeepComing
                ? enemyTable.SelectMany(wave => wave.ennemyList)
                : enemyTable[currentWave].ennemyList,
        ];
        foreach (var enemy in doomed)
        {
            if (
                enemy == null
                || !enemy.ActiveInScene
                || enemy.Get<_Sc_CharaHealthOpti>() is not { currentHealth: > 0 } health
            )
                continue;
            health.KillChara(isFromSelfDestroy: false);
            yield return forceDeathWFS;
        }
    }

    private void S201NextWaveDelay() => RunAfter(delayBetweenS201Waves, S201NextWaveSpawn);

    /// <summary>Brings the next wave whether or not this one is beaten; what is left counts against the new one.</summary>
    private void S201NextWaveSpawn()
    {
        if (fightIsOver || LaterWaveWithEnemies() is not { } next)
            return;
        next.enemyCount += enemyTable[currentWave].enemyCount;
        Run(spawnEnemies(next.ID, debug: false));
        if (currentWave + 2 < enemyTable.Count)
            S201NextWaveDelay();
    }

    private IEnumerator<Wait> S042Reverse()
    {
        PulseReverseArea(EffectTags.S042ReverseFx);
        yield return Wait.Seconds(2);
        Run(S042ReverseLaunch());
    }

    private IEnumerator<Wait> S042ReverseLaunch()
    {
        for (int S042ReverseNumber = baseS042ReverseNumber; S042ReverseNumber > 0; S042ReverseNumber--)
        {
            PulseReverseArea(EffectTags.ReverseAreaObj);
            yield return Wait.Seconds(1.5f);
        }
    }
}
