namespace Korvan.Game;

/// <summary>The hit box of one of Vizav's hands. Whoever hits it hurts Vizav as well; a spent hand still stays its time.</summary>
public sealed class _Sc_VeruvuHandHealthData : Component
{
    /// <summary>The _handAnimState counts hits, in <see cref="handHealthInt"/>, instead of damage.</summary>
    public bool hitMode;

    /// <summary>The hand's share of a hit.</summary>
    public float damageMultiplicator;

    /// <summary>The poison that reaches Vizav is cut to the hand's share too.</summary>
    public bool affectDots = true;
    public float spawnTime = 1;
    public bool infiniteLives;

    public _Sc_CharaHealthOpti _bossHealth = null!;
    public float handHealth;
    public int handHealthInt;

    /// <summary>How many arcs touch the hand.</summary>
    private int arcStack;
    private bool isAlreadyInArc;

    private Entity Portal => Entity.Parent!.Parent!;

    public void manualStart()
    {
        _bossHealth =
            Portal.Parent?.Get<_Sc_CharaHealthOpti>()
            ?? Scene.FindByName(ObjectNames.Vizav)!.Require<_Sc_CharaHealthOpti>();
        RunAfter(spawnTime, Settle);
    }

    public void damageHand(float damages, bool isDot, bool isStun, bool crit)
    {
        if (!infiniteLives && hitMode)
            handHealthInt--;
        else if (!infiniteLives)
            handHealth -= damages;
        if (damages <= 0 || Portal.Find(HandPortalLayout.DamageNumbers)?.Get<_Sc_damageDisplay>() is not { } numbers)
            return;

        int kind =
            crit ? _Sc_damageDisplay.Critical
            : isStun ? _Sc_damageDisplay.Stun
            : isDot ? _Sc_damageDisplay.Dot
            : _Sc_damageDisplay.Normal;
        numbers.instantiateTextDamage(damages, kind, crit, isChirurgical: false);
        bool poisoned = kind == _Sc_damageDisplay.Dot;
        if (kind != _Sc_damageDisplay.Stun)
            Portal
                .Require<_Sc_hitEnnemyFeedback>()
                .SendHit(isdead: false, poisoned, poisoned, isSharp: false, fromArmorSpike: false, 1);
    }

    /// <summary>Hits the hand now, and again at each interval for as long as it is out.</summary>
    public void loopDamage(float damage, bool isDot, bool isStun, bool isCrit, float interval) =>
        Run(HitWhile(static () => true, () => damageHand(damage, isDot, isStun, isCrit), interval));

    public void launchArcDamageLoop(
        float damageValue,
        float damageInterval,
        float critChance,
        float critBoost,
        bool fromSatelite
    )
    {
        arcStack++;
        if (isAlreadyInArc)
            return;
        isAlreadyInArc = true;
        Log.Info("damageArcLaunched");
        Run(
            HitWhile(
                () => isAlreadyInArc,
                () => damageHand(damageValue, isDot: false, isStun: false, crit: true),
                damageInterval
            )
        );
    }

    public void removeArc()
    {
        arcStack = Math.Max(0, arcStack - 1);
        isAlreadyInArc &= arcStack > 0;
    }

    protected override void OnDeactivated() => (arcStack, isAlreadyInArc) = (0, false);

    private static IEnumerator<Wait> HitWhile(Func<bool> lasts, Action hit, float interval)
    {
        while (lasts())
        {
            hit();
            yield return Wait.Seconds(interval);
        }
    }

    // A hand that caught the pilot at once is already on its way back.
    private void Settle()
    {
        var _handAnimState = Portal.Require<_Sc_vizavHandAnimState>();
        if (_handAnimState.State != HandStates.Death)
            _handAnimState.SetState(HandStates.Idle);
    }
}
