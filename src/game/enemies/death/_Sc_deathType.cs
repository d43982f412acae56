namespace Korvan.Game;

/// <summary>An enemy's death: it tells the room, applies the on-kill passives, drops the loot and frees the enemy for its pool.</summary>
public sealed partial class _Sc_deathType : Component
{
    public const float RemovalSeconds = 3 * RemovalStep;

    private const float RemovalStep = 0.1f;
    private const float HoleRayLength = 5;

    public float xpToGive = 10;

    /// <summary>Seconds for which a dead boss stays before it leaves its room's count.</summary>
    public float timeBeforeDeath;

    /// <summary>Where the hole test starts and death areas appear. The handler itself by default.</summary>
    public Entity spawnPoint = null!;

    /// <summary>The holes that it can die over, where nothing drops; null for one that never falls.</summary>
    public LayerMask? myLayerMask;
    public Template AoeDegatPrefab = null!;
    public Template AoeStunPrefab = null!;
    public Template AoeDotPrefab = null!;
    public _Sc_audioEvent? deathSound;
    public _Sc_audioEvent? exploCorronpueSound;

    public bool isABoss;
    public bool isLastBoss;
    public bool isClone;
    public bool isMinion;

    /// <summary>A drone's turret, which counts for no room and gives no experience.</summary>
    public bool isdrone;
    public bool isLutin;
    public bool isSlime;
    public bool notCountedByDoor;
    public bool hasDisjointedBody;
    public bool spawnCorruptedArea;

    /// <summary>Blows up when it dies.</summary>
    public bool haslaunchObject;

    public float specialXpToGive = 10;

    /// <summary>Gives <see cref="specialXpToGive"/>, even in the tutorial.</summary>
    public bool forceXp;

    public bool isAnObjectiveStep;

    /// <summary>This death ends its room's fight.</summary>
    public bool isLastEnm;

    public bool alreadyDead;

    /// <summary>The object of the enemy's room.</summary>
    public Entity? ennemiMaster;

    private bool isDestroyed;
    private Vector2 deathposition;
    private _Sc_TriggerSalleEnemies? _sc_salleEnemies;

    /// <summary>The enemy's root.</summary>
    private Entity parentObject = null!;
    private _Sc_CharaHealthOpti _charaHealthOpti = null!;
    private _Sc_enemySpawnSteps _enemySpawnSteps = null!;
    private _Sc_EnemyState? _enmState;

    private bool BelongsToRoom => !isClone && !isdrone;

    /// <param name="isFromSelfDestroy">The enemy escaped: it counts no kill and leaves nothing.</param>
    public void deathLaunch(bool isFromSelfDestroy)
    {
        if (alreadyDead)
            return;
        alreadyDead = true;
        bool killed = !isFromSelfDestroy;
        if (_enmState != null)
            _enmState.invincibleFromCharm = false;
        FindRoom();
        if (BelongsToRoom && !isMinion && !isABoss && !notCountedByDoor)
            LeaveWave();
        deathposition = parentObject.Position;
        alreadyUsedDeathDropFx = false;

        if (killed)
            RollMassGrave();
        parentObject.Get<_Sc_buffTroops>()?.callBuffs(activate: false);
        if (killed)
            CountKill();
        MarkGround();
        if (killed)
            ApplyCorpsePassives();
        playDeathSound();
        if (killed)
            RewardKiller();

        Run(deathCoroutine());
        parentObject[EnemyLayout.HurtBox].Require<BoxCollider>().Enabled = false;
        parentObject[EnemyLayout.ContactDamage].Require<BoxCollider>().Enabled = false;

        LeaveSpoils(killed);

        if (isAnObjectiveStep)
            parentObject
                .GetInChildren<_Sc_onBoardingTarget>()
                ?.targetValidation(hasDial: false, myDial: null, startFight: false, roomFight: null);
        if (Passive.Has(Passive.A034))
            StopSpreadingPoison();
    }

    /// <summary>Ties a newly placed enemy to the room of its spawner.</summary>
    public void getRoomItsIn()
    {
        isLastEnm = false;
        FindRoom();
        if (hasDisjointedBody)
            parentObject.Get<_Sc_dharuAnimState>()?.changePhase(1);
    }

    public void DeathDegat() => LeaveArea(AoeDegatPrefab);

    public void DeathStun() => LeaveArea(AoeStunPrefab);

    public void DeathDot() => LeaveArea(AoeDotPrefab);

    /// <summary>Hides the body and starts its removal.</summary>
    public void checkEffetInPlace()
    {
        HideBody();
        DestroyParent();
    }

    public void DestroyParent()
    {
        if (isDestroyed)
            return;
        isDestroyed = true;
        Run(DestroyObject());
    }

    protected override void OnCreated()
    {
        parentObject = Entity.Parent!.Parent!;
        _charaHealthOpti = parentObject.Require<_Sc_CharaHealthOpti>();
        _enemySpawnSteps = parentObject.Require<_Sc_enemySpawnSteps>();
        _enmState = parentObject.Get<_Sc_EnemyState>();
        spawnPoint ??= Entity;
    }

    protected override void OnStart() => lootNumber = Rng.Rules.Range(lootNumber, maxLootNumber + 1);

    private void FindRoom()
    {
        if (!BelongsToRoom || _enemySpawnSteps.Room is not { } room)
            return;
        ennemiMaster = room;
        _sc_salleEnemies = room.Get<_Sc_TriggerSalleEnemies>();
    }

    private void LeaveWave()
    {
        if (_sc_salleEnemies != null)
            _sc_salleEnemies.takeOutEnemy(this);
    }

    private bool IsOnHole() => myLayerMask is { } holes && Probe.Ahead(spawnPoint, HoleRayLength, holes);

    private void CountKill()
    {
        if (Sc_EndStats.Exists)
            Sc_EndStats.instance.KillCounter(isABoss);
        if (_Sc_KorvansExperience.Exists)
            _Sc_KorvansExperience.instance.AddXp(0, 1);
        KillRecords.Report(_enemySpawnSteps, endsFight: isLastEnm || isABoss);
    }

    private void LeaveSpoils(bool killed)
    {
        bool dropsLoot = killed && !isLutin;
        if (dropsLoot && !isABoss)
            spawnEnergyPack();
        if (killed && (!_Sc_roundManager.InTutorial || forceXp))
            giveXpToPlayer();
        if (haslaunchObject)
            BlowUp();
        else if (isClone)
            DropPsymRemains(vizavClonePsymRemainsCount);
        if (dropsLoot && isABoss)
            Run(spawnPickUp());
        else if (dropsLoot)
            spawnCT();
    }

    private void MarkGround()
    {
        Aftermath.Scorch(EffectTags.DeathGroundImpact, getRandomPosition());
        if (spawnCorruptedArea)
            Effects.Play(EffectTags.CorruptedOmen, Position);
    }

    private void playDeathSound()
    {
        if (isABoss)
            deathSound.PlayFlat(15);
        else
            deathSound.PlayAt(Position, 5);
    }

    private void giveXpToPlayer()
    {
        if (BelongsToRoom && !isVirivavo && !isVirivavoMinion && _sc_salleEnemies != null)
            _sc_salleEnemies.IncreaeXp(forceXp ? specialXpToGive : xpToGive);
    }

    private void BlowUp()
    {
        var blast = Effects.Place(EffectTags.MinionExplo, Position, Entity.Angle);
        blast?.Require<_Sc_EnemyAttackHitBox>().manualStart(_charaHealthOpti, targetSent: null, isLast: false);
        blast?.Get<_Sc_PlaySound>()?.ManualStart();
    }

    private void LeaveArea(Template area)
    {
        area.Spawn(spawnPoint.Position, spawnPoint.Angle);
        DestroyParent();
    }

    private IEnumerator<Wait> deathCoroutine()
    {
        yield return isABoss ? Wait.Seconds(timeBeforeDeath) : Wait.Frame;
        if (isABoss)
            LeaveWave();
        checkEffetInPlace();
    }

    private IEnumerator<Wait> DestroyObject()
    {
        yield return Wait.Seconds(RemovalStep);
        FindRoom();
        var room = BelongsToRoom ? _sc_salleEnemies : null;
        if (room != null)
        {
            room.enemyTargets.Remove(parentObject);
            if (room.ennemiesCount <= 1)
                room.lastEnmPos = Position;
        }
        yield return Wait.Seconds(RemovalStep);
        if (isLastBoss)
            StartEnding();
        yield return Wait.Seconds(RemovalStep);
        destroyParent(room);
    }

    private void destroyParent(_Sc_TriggerSalleEnemies? room)
    {
        if (spawnCorruptedArea)
        {
            CorruptedBlast.SetOff(Position, _charaHealthOpti);
            exploCorronpueSound.PlayFlat();
        }
        if (parentObject.Get<PathAgent>() is { } agent)
            agent.Enabled = false;
        desactivateEnem();
        if (room != null)
            room.enemyTargets.RemoveAll(static enemy => enemy == null);
    }

    private static void StartEnding()
    {
        _Sc_roundManager.FadeOutBiomeMusic();

        // Whoever walked on could still reach the portal behind the story.
        ThePlayer.Freeze();
        _Sc_DataToSave.instance.savePlayer();

        _Sc_roundManager.instance.StartSpeech(_Sc_IntroSpeech.EndGame);
        Log.Info("LaunchCredits");
    }
}
