namespace Korvan.Game;

/// <summary>Shows and arms an enemy or a boss that has stood hidden and inert since its room was built.</summary>
public sealed partial class _Sc_enemySpawnSteps : Component
{
    private const int PortalBlinks = 4;
    private const float BlinkSeconds = 0.1f;
    private const float PortalSoundSeconds = 1.35f;
    private const float BossSoundSeconds = 15;
    private const float ArrivalSeconds = 0.25f;
    private const float SecondsBeforeArming = 0.2f;
    private const float CollisionResetSeconds = 0.1f;
    private const float LinkIconDelay = 0.3f;

    /// <summary>The portal is shown when this is set.</summary>
    public Template? portailFxPrefab;

    /// <summary>The arrival effect is shown when this is set.</summary>
    public Template? spawnFxPrefab;
    public float sizeMultiplier = 1;
    public Vector2 enemyStrectchVector = new(0.5f, 1.5f);
    public float stretchTime = 0.2f;

    /// <summary>Seconds before the portal starts to blink.</summary>
    public float spawnFxDelay2 = 0.5f;
    public float pausebeforeAct = 0.1f;

    /// <summary>The gun groups that are re-armed for bosses, clones and enemies with <see cref="resetGuns"/>.</summary>
    public List<_Sc_resetEnemyAttks> canons = [];
    public bool resetGuns;

    public bool isBoss;
    public bool isClone;
    public bool isDroneTurret;
    public bool isMinion;
    public bool isZombie;
    public bool useDebugmesh;
    public bool hasDisjointedBody;

    /// <summary>Seeking shots aim at <see cref="targetForHomingBullets"/> instead of the root.</summary>
    public bool hasDisjointedHurtBox;
    public Entity targetForHomingBullets = null!;

    public _Sc_audioEvent? spawnSoundStart;
    public _Sc_audioEvent? zombieSoundStart;
    public _Sc_audioEvent? spawnSoundEnd;
    public _Sc_audioEvent? spawnSoundStartBoss;
    public _Sc_onBoardingTarget? onBoardingTarget;

    /// <summary>The spawner, summoner or drone that placed this enemy.</summary>
    public Entity? spawnerParent;
    public Entity? S306Target;

    /// <summary>The next <see cref="spawnEnnemyFX"/> runs the sequence.</summary>
    public bool canspawn = true;

    /// <summary>Present in the fight, from its appearance until its removal.</summary>
    public bool isActive;
    public bool spawningIsDone;

    public Entity skeletonSprite = null!;
    public _Sc_CharaHealthOpti _sc_charaHealthOpti = null!;

    private Rig _skelAnim = null!;
    private _Sc_EnemyState state = null!;
    private List<_Sc_attkEnnemy> attkenemies = [];
    private Entity? _portailFxToDestroy;
    private Tween? stretch;

    /// <summary>Raised as its portal opens, with the seconds until it appears.</summary>
    public event Action<float>? Arriving;

    /// <summary>The object of the enemy's room. A turret is in the room of its drone.</summary>
    public Entity? Room
    {
        get
        {
            if (spawnerParent == null)
                return null;
            return spawnerParent.TryGet(out _Sc_enemySpawnSteps? deployer) ? deployer.Room : spawnerParent.Parent;
        }
    }

    public _Sc_TriggerSalleEnemies? RoomFight => Room?.Get<_Sc_TriggerSalleEnemies>();

    private bool AppearsAtOnce => isBoss || isClone || isDroneTurret;

    private bool IsDying => Entity.DeathHandler().alreadyDead;

    // A boss keeps its statuses from one appearance to the next, and takes no part in healing links.
    private bool TracksStatus => !isBoss || useDebugmesh;

    public void spawnEnnemyFX()
    {
        if (!canspawn)
            return;
        spawningIsDone = false;
        if (isBoss && !isClone)
            spawnSoundStartBoss.PlayFlat(BossSoundSeconds);
        else if (!AppearsAtOnce)
        {
            if (!isMinion && spawnerParent != null)
                spawnerParent.Get<SpawnPlace>()?.StandClear();
            if (portailFxPrefab != null)
                OpenPortal();
        }

        canspawn = false;
        if (Entity.ActiveInScene)
            Run(Spawn());
    }

    /// <summary>The larger stretch of an enemy that a mass grave has pulled.</summary>
    public void massGravePunchScale() => Stretch(1.5f, stretchTime * 1.25f);

    /// <summary>Readies an enemy that is taken from a pool in the middle of a fight.</summary>
    public void PrepareSummoned(Entity summoner)
    {
        _sc_charaHealthOpti.isFromPool = true;
        _sc_charaHealthOpti.desactivateFxs();
        canspawn = true;
        spawnerParent = summoner;
        Entity.DeathHandler().getRoomItsIn();
    }

    protected override void OnCreated()
    {
        skeletonSprite = Entity.Skeleton(hasDisjointedBody);
        _skelAnim = skeletonSprite.Require<Rig>();
        _skelAnim.Enabled = _skelAnim.Renderer.Enabled = false;
        _sc_charaHealthOpti = Require<_Sc_CharaHealthOpti>();
        state = Require<_Sc_EnemyState>();
        attkenemies = Entity.GetAll<_Sc_attkEnnemy>();
        Entity[EnemyLayout.HurtBox].Active = false;
        if (spawnObject != null)
            spawnObjectOriginalPosition = spawnObject.Position;
    }

    private void OpenPortal()
    {
        if (Effects.Place(EffectTags.EnemySpawnPortal, Position) is { } portal)
        {
            portal.Get<_Sc_feedBackLifeTime>()?.Activation();
            portal.LocalScale *= sizeMultiplier;
            portal.PunchScale(new(0.5f * sizeMultiplier), 0.35f, vibrato: 0);
            _portailFxToDestroy = portal[0];
            Arriving?.Invoke(spawnFxDelay2 + PortalBlinks * BlinkSeconds + ArrivalSeconds);
        }
        (isZombie ? zombieSoundStart : spawnSoundStart).PlayAt(Position, PortalSoundSeconds);
    }

    private IEnumerator<Wait> Spawn()
    {
        Entity.SetParent(null);
        if (!AppearsAtOnce)
        {
            if (!isMinion && spawnerParent != null)
                Physics.Teleport(Entity, spawnerParent.Position);
            if (_portailFxToDestroy != null)
            {
                yield return Wait.Seconds(spawnFxDelay2);
                for (int blink = 0; blink < PortalBlinks; blink++)
                {
                    _portailFxToDestroy.Active = blink % 2 == 1;
                    yield return Wait.Seconds(BlinkSeconds);
                }
                _portailFxToDestroy = null;
            }
            if (spawnFxPrefab != null)
            {
                Effects.Play(EffectTags.EnemySpawnFx, Position)?.Get<_Sc_feedBackLifeTime>()?.Activation();
                yield return Wait.Seconds(ArrivalSeconds);
                if (!isZombie)
                    spawnSoundEnd.PlayAt(Position);
            }
        }

        // What strikes a whole room can kill it in its portal, and any shot can before it is armed.
        if (IsDying)
            yield break;
        Appear();
        if (!isClone)
            yield return Wait.Seconds(SecondsBeforeArming);
        if (IsDying)
            yield break;
        Arm();
        yield return Wait.Seconds(pausebeforeAct);
        if (isClone)
            ShowHealthBar();
    }

    private void Appear()
    {
        Entity[EnemyLayout.FightArea].Active = true;
        _skelAnim.Enabled = true;
        if (TracksStatus)
        {
            state.endCharm();
            state.nuillifySlow();
            Entity[EnemyLayout.RadioactiveEffect].Active = false;
        }
        state.activateVisual();
        ShowSkeleton();

        Sc_Cerveau.instance._sc_PotentialLaserTargets.UpadateTargetLis(Entity, add: true);
        _Sc_voraceTargets.instance.addTarget(_sc_charaHealthOpti, add: true);
        _sc_charaHealthOpti.resoreHealth();
        isActive = true;
        if (isBoss)
        {
            SetUpBoss();
            return;
        }
        SwitchOn(EnemyLayout.HurtBox);
        // Refilling it has shown it too soon.
        Entity[EnemyLayout.HealthBar].Active = false;
    }

    private void ShowSkeleton()
    {
        if (AppearsAtOnce)
        {
            if (!HasOwnEntrance)
                _skelAnim.Renderer.Enabled = true;
            return;
        }
        if (useDebugmesh)
            return;
        _skelAnim.Renderer.Enabled = true;
        if (skeletonSprite.LocalScale.X > 0)
            Stretch(1, stretchTime);
    }

    /// <summary>Takes the place of a stretch still under way: several at once would pull it out of shape.</summary>
    private void Stretch(float strength, float seconds)
    {
        stretch?.Kill();
        stretch = skeletonSprite.PunchScale(
            skeletonSprite.LocalScale * enemyStrectchVector * strength,
            seconds,
            vibrato: 5
        );
    }

    private void Arm()
    {
        Entity[EnemyLayout.Detection].Require<_Sc_playerDetected>().isSpawned = true;
        if (Get<_Sc_buffTroops>() is { } _bufftroops)
        {
            _bufftroops.createTargetsList();
            _bufftroops.callBuffs(activate: true);
        }
        if (!isBoss)
            ShowHealthBar();
        else if (isZavuviz || isDharu)
            Entity.Find(EnemyLayout.PositionPicker)?.Get<_Sc_RandomPositionInCircle>()?.ResetObjectPosition();

        var contact = SwitchOn(EnemyLayout.ContactDamage).Require<_Sc_enemyContact>();
        contact.canCollide = contact.canCollidePoison = true;
        _sc_charaHealthOpti.reduceHealthSpawn();
        _sc_charaHealthOpti.poisonSpawn(isBoss);
        _sc_charaHealthOpti.ShockSpawn(isBoss);
        Entity[EnemyLayout.FightArea].Require<BoxCollider>().Enabled = true;
        ArmGuns();

        if (!HasOwnEntrance)
            _Sc_screenShakeTween.instance.Shake(0.35f, 0.65f, vibrato: 35);
        if (!IsNamedBoss)
            state.changeFacingObject();
        RunAfter(isClone ? 0 : CollisionResetSeconds, () => spawningIsDone = true);
        if (isClone)
            Require<_Sc_VizavCloneLifeTime>().manualStart();
        if (onBoardingTarget != null)
            onBoardingTarget.objectiveStart();
        if (TracksStatus)
            JoinHealingLink();
    }

    private void ArmGuns()
    {
        if (isBoss || isClone || resetGuns)
        {
            foreach (var group in canons)
                group.resetAttks();
            return;
        }
        foreach (var gun in attkenemies)
            gun.Revive();
    }

    private void JoinHealingLink()
    {
        bool linked = state.isS306;
        RunAfter(LinkIconDelay, () => Entity.HealthBar().setS306BuffIcon(linked));
        if (!linked)
            return;
        _sc_charaHealthOpti.startS306Courou();
        if (S306Target != null)
            Effects
                .Place(EffectTags.S306EclairLink, Position)
                ?.Get<_Sc_PassifE028EclairShape>()
                ?.manualStart(S306Target, Entity);
    }

    private void ShowHealthBar()
    {
        Entity[EnemyLayout.HealthBar].Active = true;
        Entity.HealthBar().enableCanvas(true);
    }

    private Entity SwitchOn(ChildPath box)
    {
        var child = Entity[box];
        child.Require<BoxCollider>().Enabled = true;
        child.Active = true;
        return child;
    }
}
