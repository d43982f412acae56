namespace Korvan.Game;

/// <summary>The health, damage and statuses of an enemy, a boss or a prop.</summary>
public partial class _Sc_CharaHealthOpti : Component
{
    public delegate void healthChangedEventHandler(object sender, EventArgs arguments);

    /// <summary>The authored maximum; <see cref="MaxHealth"/> is the one in play.</summary>
    public float maxhealth;
    public bool isBoss;

    /// <summary>A prop with health.</summary>
    public bool isObject;

    /// <summary>Sits on one of the player's bodies.</summary>
    public bool isPlayer;
    public bool isMinion;
    public bool hasBigCollision;

    /// <summary>Answers every damaging hit or tick with a counter-attack.</summary>
    public bool attkAfetrHit;

    /// <summary>Feeds every hit to its attack counter.</summary>
    public bool absorbsHits;
    public bool isAirborne;
    public bool canHitStop = true;
    public float timeHitStopEnemy;

    public _Sc_simpleAudioEvent? hitSound;
    public _Sc_simpleAudioEvent? criticalHitSound;
    public _Sc_simpleAudioEvent? chirurgicalSound;

    /// <summary>Where lasers and bolts aim, if not at the origin.</summary>
    public Entity? personalMark;

    /// <summary>Where hit effects show, if not at the origin.</summary>
    public Entity? disjointedHitSpawnPoint;

    /// <summary>Its children are set free at death.</summary>
    public Entity? parentToQuit;

    /// <summary>Holds the five anchors on which combo-slice shots park.</summary>
    public Entity? komboSliceParent;

    public bool isFromPool;

    /// <summary>Stops direct damage, but not poisoning hits.</summary>
    public bool isInvincible;
    public bool isInFrameInvincible;

    /// <summary>Stops poison and bleeding ticks too.</summary>
    public bool invincibilityStar;

    /// <summary>Halves direct damage and poison ticks.</summary>
    public bool isProtected;

    /// <summary>Set a moment after the kill, and cleared when the enemy goes back to rest.</summary>
    public bool isDead;
    public bool canLaunchHit = true;

    public Entity komboSliceCenter = null!;
    public Entity komboSliceUp = null!;
    public Entity komboSliceDown = null!;
    public Entity komboSliceUp2 = null!;
    public Entity komboSliceDown2 = null!;

    /// <summary>A room has claimed this pooled enemy, so its pool does not hand it out even while it is inactive.</summary>
    public bool pickedByRoom;
    public Sc_Cerveau? playerCerveau;
    public Vector2 lastProjectileDeathPosition;
    public _Sc_BossSateliteLists? minionMaster;
    public Entity? minionSPawner;
    public bool wasMassGraved;
    public Entity? massGraveSource;
    public Vector2 massGraveValues;
    public _Sc_enemyHealthBar? _sc_enemyHealthBar;

    private float baseMaxHealth;

    private _Sc_hitEnnemyFeedback? _hitEnnemyFeedBack;
    private _Sc_damageDisplay? _damageDisplay;
    private _Sc_poisonContactColl? sc_poisonContactColl;

    /// <summary>Of ordinary enemies only; see <see cref="State"/> for any kind.</summary>
    private _Sc_EnemyState? _sc_enemyState;
    private _Sc_zavuvizAnimState? _zavuvizState;
    private _Sc_dharuAnimState? _dharuAnimState;
    private _Sc_intiosPillierAnimState? _intiosPilierState;

    private _Sc_AttkOnHit? _attkOnHit;
    private SoundSource? myAudioSource;

    public event healthChangedEventHandler? healthchanged;

    /// <summary>Raising it above 0 begins a new life, which can end in a new death.</summary>
    public float currentHealth
    {
        get;
        set
        {
            field = value;
            IsKilled &= value <= 0;
        }
    }

    public float CurrentHealth
    {
        get => currentHealth;
        set => currentHealth = value;
    }

    /// <summary>Reads with the game's enemy health multiplier applied, and writes without it.</summary>
    public float MaxHealth
    {
        get => maxhealth * (PlayerXP.Exists ? PlayerXP.instance.EnemyHealthMultiplier : 1);
        set => maxhealth = value;
    }

    /// <summary>From the killing blow until the next life. Nothing may stick to it meanwhile.</summary>
    public bool IsKilled { get; private set; }

    public _Sc_EnemyState? State { get; private set; }

    public _Sc_StunState? StunState { get; private set; }

    /// <summary>Where hit effects show.</summary>
    public Vector2 HitPoint => disjointedHitSpawnPoint != null ? disjointedHitSpawnPoint.Position : Position;

    /// <summary>What homing shots and hunters fly at.</summary>
    public Entity HomingPoint =>
        Get<_Sc_enemySpawnSteps>() is { hasDisjointedHurtBox: true, targetForHomingBullets: { } point }
            ? point
            : Entity;

    /// <summary>It has changed sides, or is about to.</summary>
    public bool IsCharmed => State is { isCharmed: true } or { gotCharmed: true };

    private bool IsOver => isDead || IsKilled;

    private _Sc_HealthBossDisplay? BossDisplay =>
        isBoss && _Sc_HealthBossDisplay.Exists ? _Sc_HealthBossDisplay.instance : null;

    private _Sc_TriggerSalleEnemies? Room =>
        Get<_Sc_enemySpawnSteps>()?.spawnerParent?.Parent?.Get<_Sc_TriggerSalleEnemies>();

    public void setProtected(bool active)
    {
        isProtected = active;
        _sc_enemyHealthBar?.updateBuff(active ? 1 : 0);
    }

    /// <summary>Wakes the bar just long enough for it to find its canvas.</summary>
    public void setHealthBAr()
    {
        if (isBoss || Entity.Find(EnemyLayout.HealthBar) is not { } bar)
            return;
        bar.Active = true;
        bar.Get<_Sc_enemyHealthBar>()?.getCanvas();
        bar.Active = false;
    }

    public void setlasetProjdeath(Vector2 position) => lastProjectileDeathPosition = position;

    public void setMaster(_Sc_BossSateliteLists? master) => minionMaster = master;

    public void getPlayerCerveau(Sc_Cerveau? cerveau) => playerCerveau = cerveau;

    public virtual void OnHealthChanged() => healthchanged?.Invoke(this, EventArgs.Empty);

    /// <summary>The other enemies of the room's current wave, each tested for health when its turn comes.</summary>
    public IEnumerable<_Sc_CharaHealthOpti> LivingWaveMates()
    {
        if (Room is not { } room || room.enemyTable.ElementAtOrDefault(room.currentWave) is not { } wave)
            yield break;
        for (int i = 0; i < wave.ennemyList.Count; i++)
            if (wave.ennemyList[i]?.Get<_Sc_CharaHealthOpti>() is { currentHealth: > 0 } mate && mate != this)
                yield return mate;
    }

    protected override void OnCreated()
    {
        Get<PathAgent>()?.KeepInsideGraph = false;
        baseMaxDotStack = maxDotStack;
        FindCollaborators();
        FindSliceAnchors();
    }

    protected override void OnStart()
    {
        currentHealth = baseMaxHealth = MaxHealth;
        basePourcentRecuperable = pourcentRecuperable;
        baseHealDuration = healDuration;
        if (_Sc_EnemiesList.Exists)
            _Sc_EnemiesList.instance.addEnemy(this);
        setHealthBAr();
        if (!isObject)
            _sc_enemyHealthBar?.setStarthealth(MaxHealth);
        SetContagious(false);
    }

    private void FindCollaborators()
    {
        State = Get<_Sc_EnemyState>();
        StunState = Get<_Sc_StunState>();
        myAudioSource = Get<SoundSource>();
        _attkOnHit = Get<_Sc_AttkOnHit>();
        _hitEnnemyFeedBack = Get<_Sc_hitEnnemyFeedback>();
        sc_poisonContactColl = Entity.GetInChildren<_Sc_poisonContactColl>(includeInactive: true);
        pinataEffect ??= Entity.Find(EnemyLayout.PinataEffect);
        if (!isObject)
            brandedSign = Entity.Find(EnemyLayout.BrandSign);
        if (isPlayer)
            return;
        _damageDisplay = Entity
            .Find(isObject ? PropLayout.DamageNumbers : EnemyLayout.DamageNumbers)
            ?.Get<_Sc_damageDisplay>();
        if (isObject)
        {
            _sc_enemyHealthBar = Entity.Find(PropLayout.HealthBar)?.Get<_Sc_enemyHealthBar>();
            _intiosPilierState = Get<_Sc_intiosPillierAnimState>();
        }
        else if (isBoss)
        {
            _zavuvizState = Get<_Sc_zavuvizAnimState>();
            _dharuAnimState = Get<_Sc_dharuAnimState>();
        }
        else
        {
            _sc_enemyState = State;
            _sc_enemyHealthBar = Entity.Find(EnemyLayout.HealthBar)?.Get<_Sc_enemyHealthBar>();
        }
    }

    private void FindSliceAnchors()
    {
        if (komboSliceParent is not { } arms)
            return;
        komboSliceCenter = arms[0][0];
        komboSliceDown = arms[1][0];
        komboSliceUp = arms[2][0];
        komboSliceUp2 = arms[3][0];
        komboSliceDown2 = arms[4][0];
    }
}
