namespace Korvan.Game;

/// <summary>The projectile that every shooter fires.</summary>
/// <remarks>
/// A shooter places a pooled shot, calls <see cref="GetStats"/>, writes what else it wants of this one shot and calls
/// <see cref="Activation"/>. The shot flies by itself and ends by deactivating; its trigger child resolves the hits.
/// What every shot waits for is scheduled through delegates kept in fields, so that a flight allocates nothing.
/// </remarks>
public sealed partial class _Sc_pistolBullet : Component
{
    private const float IdleLookDelay = 0.25f;
    private const float SlicePunch = 1.7f;

    /// <summary>An enemy's shot: it uses the enemy pools and is listed among the enemy shots.</summary>
    public bool enemyProj;

    /// <summary>A fragment, which never spreads again.</summary>
    public bool isNaturalSpred;

    /// <summary>A shot of a field, which stands still.</summary>
    public bool isNaturalField;
    public bool isVorace;

    /// <summary>The hit circles stay off until the shot is started.</summary>
    public bool desactivateOnAwake = true;

    /// <summary>How long the start-up without hits, and each spell of unbreakability, lasts.</summary>
    public float invulTime;

    /// <summary>Divides the damage of this shot's blade.</summary>
    public float shurikenRatio = 2;

    /// <summary>Seconds from the hit to the blast of a trap that this shot sets.</summary>
    public float trapDelay = 1;

    /// <summary>Whether a shot of the player's takes an enemy shot with it.</summary>
    public bool destroyOnBullet
    {
        get;
        set
        {
            field = value;
            ChooseWhomToMeet();
        }
    }

    private Body? rb;

    private readonly List<CircleCollider> bulletColliders = [];
    private _Sc_bulletTrigger? playerTrigger;
    private _Sc_bulletTriggerEnemy? _sc_bulletTriggerEnemy;
    private Vector2 baseScale;
    private Action? startColliding;
    private Action? armColliders;

    /// <summary>Counts activations, which tells one flight of a pooled shot from the next.</summary>
    public int Flight { get; private set; }

    /// <summary>The child that carries the hit circles and the visuals.</summary>
    private Entity Hull { get; set; } = null!;

    private static _Sc_potentialChainTarget? ChainRegistry =>
        Sc_Cerveau.Exists ? Sc_Cerveau.instance.Get<_Sc_potentialChainTarget>() : null;

    /// <summary>Starts a shot whose stats are written.</summary>
    public void Activation(bool fromPool = true, _Sc_CharaHealthOpti? enemySourceNew = null)
    {
        StopAll();
        CancelCalls();
        BeginLife(fromPool, enemySourceNew);
        setVisual();
        StartKind();
        StartColliders();
        Register();
        stealBullet();
        StartLifetime();
        if (bulletHoming)
            StartHoming();
        StartEmissions();
        PlayTrail();
        if (teleport)
            Get<_Sc_TeleportingProjectile>()?.reactivateBullet();
    }

    public void AttributeEnemySource(_Sc_CharaHealthOpti? _source) => enemySource = _source;

    /// <summary>Marks this one shot as the player's weapon's. Call it before <see cref="GetStats"/>.</summary>
    public void getPlayerRef(Sc_Cerveau? cerveauFromPlayer) => _playerCerveau = cerveauFromPlayer;

    public void getEnemyHealthRef(_Sc_CharaHealthOpti? enemyHealthReceived) => _sc_enemyHealth = enemyHealthReceived;

    public void setAsNotDestroyOnWall(bool destroy) => destroyOnWall = destroy;

    protected override void OnCreated()
    {
        Hull = Entity[ShotLayout.Trigger];
        Hull.GetAll(bulletColliders);
        playerTrigger = Hull.Get<_Sc_bulletTrigger>();
        _sc_bulletTriggerEnemy = Hull.Get<_Sc_bulletTriggerEnemy>();
        rb = Get<Body>();
        baseScale = Entity.LocalScale;
        authored = extras;
        komboStartUpWFS = Wait.Seconds(komboSliceStartUp);
        if (desactivateOnAwake && !fromKomboSlice)
            SetColliders(false);
        FindVisuals();
        FindKindParts();
    }

    private void SetColliders(bool on)
    {
        ChooseWhomToMeet();
        foreach (var circle in bulletColliders)
            circle.Enabled = on;
    }

    /// <summary>Shots cross by the hundred, and few of the player's do anything to an enemy's.</summary>
    private void ChooseWhomToMeet()
    {
        var overlooked = armoured || destroyOnBullet ? LayerMask.None : LayerMask.Of(Layers.EnemyProj);
        foreach (var circle in bulletColliders)
            circle.Overlooks = overlooked;
    }

    private void StartColliders()
    {
        if (hasCollisionDelay)
            RunAfter(timeBeforeColliders, armColliders ??= delayColliders);
        else if (!fromKomboSlice && !isSnakeHoming)
            SetColliders(true);
        playerTrigger?.resetValues();
        _sc_bulletTriggerEnemy?.Reset();
        if (!canCollide)
            RunAfter(invulTime, startColliding ??= stopInvul);
    }

    private void delayColliders()
    {
        if (!fromKomboSlice)
            SetColliders(true);
    }

    private void stopInvul() => canCollide = true;

    private void Register()
    {
        if (enemyProj)
            ListAsEnemyShot(listed: true);
        else if (canChain)
            ChainRegistry?.addTarget(Entity, add: true);
    }

    private void ListAsEnemyShot(bool listed)
    {
        if (enemyProj && _Sc_enemyProjectileList.Exists)
            _Sc_enemyProjectileList.instance.SetToList(Entity, listed);
    }

    private void LeaveChainRegistry()
    {
        if (canChain && !enemyProj)
            ChainRegistry?.addTarget(Entity, add: false);
    }
}
