namespace Korvan.Game;

/// <summary>Makes hits on an enemy visible: a flash, a squash, a shake and an effect; at its death, also its coins.</summary>
public sealed partial class _Sc_hitEnnemyFeedback : Component
{
    private const float FlashTime = 0.015f;
    private const float RecoveryTime = 0.035f;
    private const float SquashPerFrame = 0.4f;
    private const float RelaxPerFrame = 0.35f;

    /// <summary>The body that squashes and shakes; by default the skeleton child.</summary>
    public Entity? ennemy;

    /// <summary>The body is the first child of the skeleton child.</summary>
    public bool hasDisjointedBody;

    /// <summary>The body is the first of <see cref="bodies"/>.</summary>
    public bool useBodyList;
    public List<Entity> bodies = [];
    public List<Vector2> hitScales = [];

    /// <summary>The body's scale at the height of a hit, facing right. Zero means no squash.</summary>
    public Vector2 hitScale;

    public bool canShake = true;
    public float shakePower = 2.5f;
    public float shakeDuration = 0.2f;
    public bool canHitStop = true;

    public float fxSize = 1;
    public Vector2 fxSpawnPointOffset;

    /// <summary>The range by which effects scatter, along each axis.</summary>
    public float offsetMin;
    public float offsetMax;
    public bool isBoss;

    /// <summary>The loot goblin, whose hits scatter loot.</summary>
    public bool isLutin;

    /// <summary>Its own animation driver shows the hit look.</summary>
    public bool isVirivavo;

    private Vector2 baseScale;
    private Rig? enemySkeletonAnim;
    private bool isHit;

    private _Sc_virivavoAnimState? _maghState;
    private Vector2 originalHitScale;
    private Vector2 offset;
    private Action? endFlash;
    private Action? recover;

    private Entity Figure => ennemy!;

    private Vector2 EffectPoint => Figure.Position + fxSpawnPointOffset + offset;

    /// <summary>Shows one hit, unless the last is still showing, or the death.</summary>
    public void SendHit(bool isdead, bool isPoison, bool isDot, bool isSharp, bool fromArmorSpike, float hitStopReducer)
    {
        if (isdead)
        {
            killEnemy();
            return;
        }
        if (isHit || !Entity.ActiveInScene)
            return;
        Flash();
        if (isSharp)
            Aftermath.Splash(EffectTags.BleedFx, EffectPoint, Entity);
        else if (isPoison)
            PlaySized(isDot ? EffectTags.HitEnemyPoisonSmall : EffectTags.HitEnemyPoison);
        else if (fromArmorSpike)
            Aftermath.Splash(EffectTags.SpikeHitFx, EffectPoint);
        else if (!isLutin)
            PlaySized(EffectTags.HitEnemy);
        if (isLutin)
            PlaySized(EffectTags.LutinLootHit);
        if (canShake && !isSharp && !(isPoison && isDot))
            Figure.ShakePosition(shakeDuration, shakePower, vibrato: 50);
        if (App.IsDeveloper && canHitStop && hitStopReducer != 0 && !isSharp && !isPoison)
            Log.Info($"Hitstop_ reducerReceived: {hitStopReducer}");
    }

    public void callChirurgicalHit() => PlaySized(EffectTags.ChirurgicalHit, Entity);

    /// <summary>Changes to another of the <see cref="bodies"/>, counted from 1.</summary>
    public void changeSkeleton(int type)
    {
        hitScale = hitScales[type - 1];
        TakeBody(bodies[type - 1]);
    }

    public void setDifferentVector(bool activate, Vector2 newVector) =>
        hitScale = activate ? newVector : originalHitScale;

    /// <summary>Ends the hit look at once.</summary>
    public void stopHit()
    {
        if (isVirivavo)
            _maghState?.CallStopHit();
        else
            WearBaseSkin();
        isHit = false;
    }

    public void killShake()
    {
        Tweens.Kill(Entity);
        Tweens.Kill(ennemy);
    }

    protected override void OnCreated()
    {
        _maghState = Get<_Sc_virivavoAnimState>();
        if (useBodyList)
            changeSkeleton(1);
        else
            TakeBody(ennemy ?? (hasDisjointedBody ? Entity[EnemyLayout.Skeleton][0] : Entity[EnemyLayout.Skeleton]));
        originalHitScale = hitScale;
    }

    protected override void OnDeactivated()
    {
        if (isHit)
            stopHit();
    }

    protected override void OnFrame()
    {
        if (isVirivavo || hitScale == Vector2.Zero)
            return;
        var scale = Figure.LocalScale;
        var goal = isHit ? hitScale : baseScale;
        goal.X = MathF.CopySign(goal.X, scale.X);
        if (Vector2.DistanceSquared(scale, goal) >= 1e-10f)
            Figure.LocalScale = Vector2.Lerp(scale, goal, isHit ? SquashPerFrame : RelaxPerFrame);
    }

    private void TakeBody(Entity body)
    {
        ennemy = body;
        baseScale = body.LocalScale;
        enemySkeletonAnim = body.GetInChildren<Rig>(includeInactive: true);
    }

    private void Flash()
    {
        isHit = Entity.ActiveInScene;
        offset = new(Rng.Visual.Range(offsetMin, offsetMax), Rng.Visual.Range(offsetMin, offsetMax));
        if (!isHit)
            return;
        if (isVirivavo)
            _maghState?.changeHitBool(true);
        else
            enemySkeletonAnim?.SetSkin("HIT");
        RunAfter(FlashTime, endFlash ??= EndFlash);
    }

    private void EndFlash()
    {
        if (isVirivavo)
        {
            _maghState?.changeHitBool(false);
            foreach (var body in bodies)
                Tweens.Rewind(body);
        }
        else
        {
            WearBaseSkin();
        }
        RunAfter(RecoveryTime, recover ??= () => isHit = false);
    }

    private void WearBaseSkin() => enemySkeletonAnim?.SetSkin(enemySkeletonAnim.HasSkin("Base") ? "Base" : "BASE");

    private void PlaySized(string tag, Entity? parent = null)
    {
        var effect = Effects.Place<_Sc_ParticleManager>(tag, EffectPoint, parent: parent);
        effect?.SetNewSize(fxSize);
        effect?.manualStart();
    }
}
