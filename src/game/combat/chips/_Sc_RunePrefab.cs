namespace Korvan.Game;

/// <summary>One rune, which may follow its enemy until its sword falls.</summary>
public sealed class _Sc_RunePrefab : Component
{
    public const float FallTime = 0.2f;

    private const float StrikeTime = 0.175f;
    private const float Reach = 2;

    private static readonly ChildPath Circle = new(0, 2);
    private static readonly ChildPath SwordCollider = new(1);
    private static readonly ChildPath WaitingVisual = new(2);

    /// <summary>The speed for each unit of distance, between the two caps.</summary>
    public float homingSpeed = 100;
    public float speedMinCap = 6;
    public float speedMaxCap = 30;

    public Entity? enm;
    public _Sc_SwordRuneAnimState _runeAnimState = null!;

    private bool homing;

    private bool canRun;
    private bool closeEnough;

    public _Sc_RuneCollider Sword => Entity[SwordCollider].Require<_Sc_RuneCollider>();

    public void setSats(Entity? newEnm, bool homingSent) => homing = homingSent;

    public void manualStart()
    {
        _runeAnimState.setRuneState(_Sc_SwordRuneAnimState.Starting);
        Entity[WaitingVisual].Active = canRun = true;
        Get<CircleCollider>().SetEnabled(_Sc_RunesManager.instance.useSecondaryColl);
    }

    /// <summary>Stops following.</summary>
    public void ActivateRune()
    {
        canRun = closeEnough = false;
        Get<CircleCollider>().SetEnabled(false);
    }

    /// <summary>Drops the sword.</summary>
    public void callFx() => Run(Strike());

    public void callFxVanish() => Effects.Play(EffectTags.SwordVanishFx, Position);

    public void desactivateRune()
    {
        _runeAnimState.resetSkeletons();
        Entity[SwordCollider].Active = false;
        Entity.Active = false;
    }

    protected override void OnCreated() => _runeAnimState = Require<_Sc_SwordRuneAnimState>();

    protected override void OnFrame()
    {
        if (!canRun || !homing || closeEnough || enm == null || !enm.ActiveInScene)
            return;
        float distanceTarget = Entity.DistanceTo(enm);
        if (distanceTarget > Reach)
            Position = Maths.MoveTowards(
                Position,
                enm.Position,
                Math.Clamp(distanceTarget * homingSpeed, speedMinCap, speedMaxCap) * Time.Delta
            );
    }

    protected override void OnTriggerEnter(Collider other) => closeEnough |= IsOwnEnemy(other);

    protected override void OnTriggerExit(Collider other) => closeEnough &= !IsOwnEnemy(other);

    private bool IsOwnEnemy(Collider other) => other.Entity.Layer == Layers.EnemyTrigger && other.Entity.Parent == enm;

    private IEnumerator<Wait> Strike()
    {
        Effects.Play(EffectTags.SwordSwpanwFx, Position);
        yield return Wait.Seconds(FallTime);
        Entity[SwordCollider].Active = true;
        _runeAnimState.setSwordState(_Sc_SwordRuneAnimState.Starting);
        Entity[Circle].PunchScale(new(1.3f), 0.15f);
        Entity[WaitingVisual].Active = false;
        yield return Wait.Seconds(StrikeTime);
        Entity[SwordCollider].Active = false;
    }
}
