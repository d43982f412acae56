/*
 * Runs a room's fight from its first wave to the win. startFight readies the doors, camera and
 * triggers as the room's Rules say, then runs spawnEnemies for the first wave that has enemies.
 * Deaths come in through takeOutEnemy, which lowers the current wave's enemyCount and, at zero,
 * spawns the next wave, leaves it for the player to call, or wins the fight. Around spawns and
 * deaths, safetyCheck looks for enemies outside the room and kills them. currentWave, fightIsOver
 * and the trigger switch are shared with the rest of the class.
 */
namespace Korvan.Game;

public sealed partial class _Sc_TriggerSalleEnemies
{
    private const float SafetyCheckSeconds = 0.15f;

    private static readonly Wait spawnEnmWFS = Wait.Seconds(0.2f);

    private readonly List<Entity> safetyList = [];
    private Collider? safetyCollider;
    private int runningChecks;

    /// <summary>
    /// While this is true, an enemy entering the trigger goes into safetyList as proof that it is
    /// inside, and is not filed into a wave.
    /// </summary>
    private bool safeCheck => runningChecks > 0;

    public void startFight()
    {
        // An absent player only delays the start: the coroutine looks each frame, then calls
        // startFight again from the top.
        if (Rules.StartsOnDemand && !HoldsPlayer)
        {
            Run(StartFightOnReturn());
            return;
        }
        if (canForceXp)
            AwaitTutorialLevelUp();
        if (fightIsOver)
            return;
        if (OnBoardingUnlockPsymDecrease)
        {
            ThePlayer.Hub._sc_energieRobot.onBoardingLockDecrease = false;
            ThePlayer.Hub._sc_energieRobot.startDecreaseEnergy();
        }
        if (Rules.IsFramed)
            FrameTheFight();
        if (Rules.StartsOnDemand)
        {
            EnterCombat();
            Rules.Begun?.Invoke(this);
            SwitchTriggers(false);
        }

        if (enemyTable.Find(wave => wave.enemyCount > 0) is not { } first)
            return;
        if (!hasBeenlaunched)
            _sc_salleDoorTrigger.SetDoorActive();
        Run(spawnEnemies(first.ID, debug: false));
        if (Rules.WavesKeepComing)
            S201NextWaveDelay();
    }

    public IEnumerator<Wait> spawnEnemies(int affectedList, bool debug)
    {
        if (fightIsOver)
            yield break;

        // The player may have been in other rooms since first looking into this one.
        if (Sc_Cerveau.Exists)
            ThePlayer.Hub.lastTriggerSalleEnnmies = this;
        // Where waves overlap, survivors of the earlier ones must stay targets; elsewhere the list
        // starts afresh with the new wave.
        if (!Rules.WavesKeepComing)
            enemyTargets.Clear();
        var enemies = enemyTable[affectedList].ennemyList;
        if (enemies.Count > 0)
        {
            currentWave = affectedList;
            for (int i = 0; i < enemies.Count; i++)
            {
                if (enemies[i] == null)
                    continue;
                yield return spawnEnmWFS;
                // Tested again because the enemy may have been destroyed during the wait.
                if (enemies[i] == null || enemies[i].Get<_Sc_enemySpawnSteps>() is not { } steps)
                    continue;
                steps.spawnEnnemyFX();
                enemyTargets.Add(enemies[i]);
            }
            safetyCheck(clear: false);
        }
        hasBeenlaunched = true;
        if (debug)
            SubdueFirstWave();
    }

    /// <summary>Counts a death, and brings the next wave or the end of the fight.</summary>
    public void takeOutEnemy(_Sc_deathType lastKilledEnm)
    {
        if (fightIsOver)
            return;
        if (isBoss)
        {
            WinFight(lastKilledEnm);
            return;
        }

        _sc_salleDoorTrigger.flashLights();
        if (--enemyTable[currentWave].enemyCount <= 0)
        {
            // With five waves and S303activated false, beating wave 3 wins the fight, since 3 + 2
            // > 4; wave 4 is left out.
            if (NextWave() is not { } next)
            {
                WinFight(lastKilledEnm);
            }
            else if (Rules.WavesAreCalled)
            {
                endWaveS208();
                interactS208!.canInteract = interactS208.canSpawnWave = true;
            }
            else
            {
                Run(spawnEnemies(next.ID, debug: false));
                return;
            }
        }
        safetyCheck(clear: true);
    }

    /// <summary>Shortly kills the enemies that have got out of the room, which could never be beaten there.</summary>
    public void safetyCheck(bool clear)
    {
        // A check still running relies on the list, so it is emptied only when there is none.
        if (clear && !safeCheck)
            safetyList.Clear();
        // Checks may overlap. With two running, the first to finish takes the count from 2 to 1
        // and leaves the collider on; the second reaches 0 and puts it back to triggersAreOn.
        runningChecks++;
        safetyCollider?.Enabled = true;
        CallLater(SafetyCheckSeconds, safetyCheckDelay);
    }

    public void DebugSpawnEnm() => Run(spawnEnemies(0, debug: true));

    private void safetyCheckDelay()
    {
        // Strays are picked before the collider can be switched off, as the test relies on it.
        var strays = enemyTable[currentWave].ennemyList.FindAll(HasStrayed);
        if (--runningChecks == 0)
            safetyCollider?.Enabled = triggersAreOn;
        foreach (var stray in strays)
            stray.Require<_Sc_CharaHealthOpti>().KillChara(isFromSelfDestroy: false);
    }

    /// <summary>
    /// One sign of being inside spares the enemy: a place in safetyList, its position, or its wall
    /// blocker overlapping the collider. Enemies that are dead or still spawning are spared too.
    /// </summary>
    private bool HasStrayed(Entity enemy) =>
        enemy != null
        && safetyCollider != null
        && !safetyList.Contains(enemy)
        && enemy.Require<_Sc_CharaHealthOpti>() is { isDead: false, currentHealth: > 0 }
        && enemy.Require<_Sc_enemySpawnSteps>().spawningIsDone
        && !safetyCollider.Contains(enemy.Position)
        && !safetyCollider.Overlaps(enemy[EnemyLayout.WallBlocker].Require<Collider>());

    /// <summary>The table's last wave is an extra: it follows the one before it only when S303 has asked for it.</summary>
    private Waves? NextWave() =>
        currentWave + (S303activated ? 1 : 2) > enemyTable.Count - 1 ? null : LaterWaveWithEnemies();

    private Waves? LaterWaveWithEnemies() => enemyTable.Find(wave => wave.ID > currentWave && wave.enemyCount > 0);

    private void WinFight(_Sc_deathType lastKilledEnm)
    {
        lastKilledEnm.isLastEnm = true;
        if (canOpenDoorFromFight)
        {
            endFight();
            Rules.Beaten?.Invoke(this);
        }
        giveXp();
    }

    private void FrameTheFight()
    {
        if (isBoss)
        {
            ThePlayer.Halt();
            _sc_salleDoorTrigger.ActivatePasserelles();
            _Sc_camera.instance.startRoomCamBoss = true;
        }
        else if (!isTreasure && !isOnBoarding)
        {
            _Sc_camera.instance.startRoomCam = true;
        }
    }

    private void SubdueFirstWave()
    {
        foreach (var enemy in enemyTable[0].ennemyList)
        {
            enemy.Get<BehaviourTree>()?.Enabled = false;
            enemy[EnemyLayout.HealthBar].Get<Canvas>()?.Enabled = false;
        }
    }
}
