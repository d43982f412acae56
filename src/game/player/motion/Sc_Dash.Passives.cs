namespace Korvan.Game;

public sealed partial class Sc_Dash
{
    private const float S041ExtraInvulnerability = 0.2f;
    private const float A031GlowDelay = 0.5f;
    private const float OccasionalMineChance = 30;

    public float dashReussisTime = 1;

    /// <summary>Stands in for S017.</summary>
    public bool debugPassif;

    /// <summary>S017 drops a weak mine on every dash, in place of a strong one now and then.</summary>
    public bool s017Constant = true;

    /// <summary>The chance of E026's shock area.</summary>
    public float e028Chances = 30;
    public float A031ChargeTime = 5;
    public ShotStats A031Stats;

    public bool A031Ready;

    private Sequence a031Charge;
    private readonly TimedBoost dodgeWindow = new();

    /// <summary>A hit was dodged within the last <see cref="dashReussisTime"/> seconds.</summary>
    public bool dashReussis => dodgeWindow.IsOn;

    /// <summary>A hit was dodged during a dash.</summary>
    public void setDashReussis()
    {
        if (!dashReussis && (Passive.Has(Passive.A003) || Passive.Has(Passive.S040)))
        {
            Hub._sc_piloteHealth.callPowerUpFx();
            if (Passive.Has(Passive.S040))
                Hub._sc_piloteHealth.callPowerUpFx();
        }
        dodgeWindow.Start(dashReussisTime);
    }

    /// <summary>Charges A031's shot from the beginning, and disturbs nothing else of the dash.</summary>
    public void RestartA031Charge()
    {
        a031Charge.Stop();
        a031Charge = Run(A031Corou());
    }

    public void desacA031()
    {
        a031Charge.Stop();
        Passive.Set(Passive.A031, learnt: false);
        A031Ready = false;
        ShowA031Charge(false);
    }

    private static void ShowA031Charge(bool shown) => Pilot[PilotLayout.A031Charge].Active = shown;

    private IEnumerator<Wait> A031Corou()
    {
        yield return Wait.Seconds(A031ChargeTime);
        A031Ready = true;
        Effects.PlayOn(EffectTags.A031ReadyFx, Entity);
        yield return Wait.Seconds(A031GlowDelay);
        ShowA031Charge(true);
    }

    private void FireA031()
    {
        if (!A031Ready || !InCombat)
            return;
        A031Ready = false;
        ShowA031Charge(false);
        var heading = Pilot[PilotLayout.A031Points][octant.A031Point].Angle;
        if (Effects.Place<_Sc_pistolBullet>(EffectTags.A031Proj, Position, heading) is not { } shot)
            return;
        Shake(0.15f, force: 1.5f, randomness: 90);
        shot.GetStats(A031Stats);
        shot.hasAcceleration = shot.A031 = true;
        shot.Activation(fromPool: false, enemySourceNew: null);
    }

    private void StartPilotDash()
    {
        if (InCombat && Passive.Has(Passive.E026) && Roll.From0To99.AtMost(e028Chances))
            Effects
                .Play(EffectTags.ElectrochocArea, Position)
                ?.Get<_Sc_ElectrochocArea>()
                ?.manualStart(spared: null, delayedSent: true, fromPassive: true);
        var dropsMines = InCombat && (Passive.Has(Passive.S017) || debugPassif);
        if (dropsMines && (s017Constant || Roll.From0To100.AtMost(OccasionalMineChance)))
            DropMine();
        SetContactRadius(contactCollRadiusInDash);
        ShowA011Trail();
    }

    private void DropMine()
    {
        Effects.Play(EffectTags.MineSpawnFx, Position);
        if (Pools.Place<_Sc_mine>(PoolTags.MineObj, Position) is not { } mine)
            return;
        mine.callDelayDestroy();
        mine.launchPunchScale();
        mine.canMove = mine.canDot = mine.canStun = mine.canPushback = false;
        mine.timeBeforeExplosion = 0.15f;
        mine.dotDamage = 5;
        mine.dotTime = 5;
        mine.stunTime = 1;
        mine.damage = s017Constant ? 10 : 50;
        mine.pushbackForce = 0;
    }

    private void ShowA011Trail()
    {
        if (!PilotIsActive || !Passive.Has(Passive.A011))
            return;
        var trail = Pilot[PilotLayout.A011Trail];
        trail.Angle = octant.Angle;
        trail.Active = true;
        Effects.Play(EffectTags.InsatiableRemnanceFx, Position, Entity.Angle, Pilot[PilotLayout.PassiveEffects]);
    }

    private void ReleaseS041Burst()
    {
        Effects.Play(EffectTags.S041Fx, Position);
        Effects.Place(EffectTags.BurstCt, Position)?.Get<_Sc_BurstLaunchEffect>()?.manualStart(fromPassive: true);
    }
}
