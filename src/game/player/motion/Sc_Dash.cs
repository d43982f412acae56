namespace Korvan.Game;

/// <summary>The dash of either body: a burst of speed in one of eight directions, invulnerable at first.</summary>
public sealed partial class Sc_Dash : PlayerPart
{
    private const float CurveTimePerSecond = 2;
    private const float SuperDashHaste = 3;

    /// <summary>The speed at a curve value of 1; during a dash, the speed of the moment.</summary>
    public float dashSpeed = 350;
    public float dashTime = 0.4f;

    /// <summary>The speed factor, read at twice the time into the dash.</summary>
    public Curve dashSpeedCurve = null!;
    public float invulTime = 0.2f;

    /// <summary>Seconds between the pieces of the trail.</summary>
    public float fxRate;
    public _Sc_simpleAudioEvent? dashSound;
    public float delayResetColl = 0.05f;
    public float contactCollRadiusInDash = 2.5f;
    public float contactCollRadius = 1.5f;

    /// <summary>How long <see cref="justDashed"/> holds.</summary>
    public float dashRemananceTime;
    public bool cooldownOver;

    public bool dashing;
    public bool justDashed;
    public bool inCD;
    public Vector2 dashDirection;

    /// <summary>Dashes left that need not wait for the cooldown. Both bodies share them.</summary>
    private int dashCount = 1;

    private Body rb = null!;
    private DashOctant octant = DashOctant.Right;
    private float baseDashSpeed;
    private float timeInDash;
    private float nextTrailTime;
    private Sequence movement;
    private Sequence invulnerability;
    private Sequence cooldown;
    private Sequence justDashedCorou;

    /// <summary>Hits are turned aside, for longer or shorter than the motion lasts.</summary>
    internal bool IsProtecting { get; private set; }

    // The anchors of a dash sit under the pilot, whichever body dashes.
    private static Entity Pilot => Hub.PilotBody;

    /// <param name="dashSpeed">Not read: the curve decides.</param>
    /// <param name="cd">The cooldown in seconds.</param>
    public void ExecuteDash(Vector2 direction, float dashSpeed, float cd)
    {
        if ((inCD && dashCount < 1) || direction == Vector2.Zero)
            return;
        SpendCharge();
        movement.Stop();
        invulnerability.Stop();
        cooldown.Stop();
        justDashedCorou.Stop();
        a031Charge.Stop();

        octant = DashOctant.Of(direction);
        dashDirection = octant.Direction;
        rb.Velocity = Vector2.Zero;
        timeInDash = 0;
        dashing = inCD = justDashed = Hub.sc_movement.stopReceive = true;
        SetInvincible(true);
        Animation.changeDashBool(dashing: true, octant.Code, canMove: false);
        Animation.showGun(false);
        PlayStartEffects();

        movement = Run(dashMovement());
        invulnerability = Run(dashInvul());
        cooldown = Run(DashCD(cd));
        justDashedCorou = RunAfter(dashRemananceTime, () => justDashed = false);
        FireA031();
        if (PilotIsActive)
            StartPilotDash();
        dashSound.PlayOn(Get<SoundSource>());
    }

    /// <summary>Ends the motion and the pose at once. Invulnerability, cooldown and the end's effects keep their times.</summary>
    public void stopDash()
    {
        stopDashOnBoarding();
        Animation.changeDashBool(dashing: false, DashOctant.NoCode, canMove: true);
        Animation.showGun(true);
        Animation.FaceLastAim();
    }

    /// <summary>Ends the motion, and leaves the pose to the caller.</summary>
    public void stopDashOnBoarding()
    {
        stopDashDeath();
        dashDirection = Vector2.Zero;
    }

    /// <summary>As <see cref="stopDashOnBoarding"/>, but the direction is remembered.</summary>
    public void stopDashDeath()
    {
        Pilot[PilotLayout.A011Trail].Active = false;
        SetContactRadius(contactCollRadius);
        dashing = Hub.sc_movement.stopReceive = false;
        timeInDash = 0;
        rb.Velocity = Vector2.Zero;
        dashSpeed = baseDashSpeed;
    }

    protected override void OnCreated()
    {
        rb = Require<Body>();
        baseDashSpeed = dashSpeed;
    }

    protected override void OnStart() => ShowA031Charge(false);

    protected override void OnStep()
    {
        if (!dashing)
            return;
        timeInDash += CurveTimePerSecond * Time.FixedStep;
        dashSpeed = dashSpeedCurve.Evaluate(timeInDash) * baseDashSpeed;
        rb.Velocity = dashSpeed * dashDirection;
    }

    protected override void OnFrame()
    {
        if (!dashing || Time.Now < nextTrailTime)
            return;
        nextTrailTime = Time.Now + fxRate;
        Effects.PlayAt(EffectTags.PlayerDashTrail, Hub.KorvanBody[KorvanLayout.DashTrail]);
    }

    private void SetInvincible(bool invincible)
    {
        IsProtecting = Hub._sc_energieRobot.isInvincible = invincible;
        Hub._sc_piloteHealth.UpdateDodging();
        foreach (var body in Hub.goList)
            body.Get<_Sc_CharaHealthOpti>()?.isInvincible = invincible;
    }

    private static void SetContactRadius(float radius) =>
        Pilot[PilotLayout.ContactCircle].Require<CircleCollider>().Radius = radius;

    private void SpendCharge()
    {
        if (PilotIsActive && cooldownOver)
            dashCount = Passive.Has(Passive.A032) ? 2 : 1;
        cooldownOver = false;
        dashCount--;
    }

    private void PlayStartEffects()
    {
        var smoke = Pilot[PilotLayout.DashStartSmoke];
        var lines = Pilot[PilotLayout.SpeedLines];
        smoke.Parent!.Angle = lines.Parent!.Angle = octant.Angle;
        Effects.Play(octant.Smoke, smoke.Position);
        ShowA011Trail();
        var spiked = PilotIsActive && Passive.Has(Passive.A002);
        Effects.PlayOn(spiked ? EffectTags.PlayerSpeedlineSpike : EffectTags.PlayerSpeedline, lines);
        if (PilotIsActive && Passive.Has(Passive.A032))
            Effects.PlayOn(EffectTags.A032Fx, lines);
        if (_Sc_PostProcessEffectsManager.Exists)
            _Sc_PostProcessEffectsManager.instance.motionBlurActivate();
    }

    private IEnumerator<Wait> dashMovement()
    {
        var isSuperDash = _Sc_TacticalDashLaunch.Exists && _Sc_TacticalDashLaunch.instance.isInSuperDash;
        yield return Wait.Seconds(isSuperDash ? dashTime / SuperDashHaste : dashTime);
        stopDash();
        var dust = octant.GoesRight ? EffectTags.PlayerEndDash2 : EffectTags.PlayerEndDash1;
        Effects.Play(dust, Pilot[PilotLayout.DashEndDust].Position);
        if (Passive.Has(Passive.S041))
            ReleaseS041Burst();
        if (Passive.Has(Passive.A031))
            RestartA031Charge();
    }

    private IEnumerator<Wait> dashInvul()
    {
        yield return Wait.Seconds(invulTime + (Passive.Has(Passive.S041) ? S041ExtraInvulnerability : 0));
        SetInvincible(false);
        if (Hub.lastDamageSource != null)
            Run(ResetCollider());
    }

    /// <summary>Switches the box off and on, so that something harmful that the player still stands in hits afresh.</summary>
    private IEnumerator<Wait> ResetCollider()
    {
        var box = Pilot[BodyLayout.HitCollider].Require<BoxCollider>();
        Hub.isClipping = true;
        box.Enabled = false;
        yield return Wait.Seconds(delayResetColl);
        box.Enabled = true;
        Hub.isClipping = false;
    }

    private IEnumerator<Wait> DashCD(float seconds)
    {
        yield return Wait.Seconds(seconds);
        inCD = false;
        cooldownOver = true;
    }
}
