namespace Korvan.Game;

/// <summary>Walks the player by a force, with dust and the sound of steps.</summary>
public sealed class Sc_Movements : PlayerPart
{
    /// <summary>Seconds between puffs of dust. A sprint draws them from its own range.</summary>
    public float fxRate;
    public float a015FxRateMin;
    public float a015FxRateMax;
    public Entity footStepAnchor = null!;

    public _Sc_simpleAudioEvent? stepSound;
    public float stepSoundRate;
    public float a015SoundRateMin;
    public float a015SoundRateMax;

    public float moveSpeed = 350;

    /// <summary>New input is ignored, as it is during a dash.</summary>
    public bool stopReceive;

    private bool moveReceived;
    private Vector2 directionReceived;

    private Body rb = null!;
    private float nextDustTime;
    private float nextStepTime;

    private bool canSpawnFx => Time.Now >= nextDustTime;

    private bool canSpawnStepSound => Time.Now >= nextStepTime;

    private static bool IsSprinting =>
        Passive.Has(Passive.A015) || (Passive.Has(Passive.E012) && Hub.sc_switch.inBoostEnergy);

    public void PlayerMove(Vector2 direction)
    {
        if (stopReceive)
            return;
        directionReceived = direction;
        moveReceived = true;
    }

    public void StopMove()
    {
        moveReceived = false;
        if (Animation.movements)
            Animation.changeMovementBool(false);
    }

    protected override void OnCreated() => rb = Require<Body>();

    protected override void OnStep()
    {
        if (moveReceived)
            rb.AddForce(moveSpeed * directionReceived);
    }

    protected override void OnFrame()
    {
        if (!moveReceived)
            return;
        Animation.movementDirectionH = MathF.Sign(directionReceived.X);
        Animation.movementDirectionV = MathF.Sign(directionReceived.Y);
        if (!Animation.movements)
            Animation.changeMovementBool(true);
        if (Hub.sc_dash.dashing)
            return;
        if (canSpawnFx)
            RaiseDust();
        if (canSpawnStepSound && PilotIsActive)
            PlayStep();
    }

    private void RaiseDust()
    {
        var sprints = IsSprinting && Effects.Play(EffectTags.SprinterFx, Position) != null;
        nextDustTime = Time.Now + (sprints ? Rng.Visual.Range(a015FxRateMin, a015FxRateMax) : fxRate);
        Effects.PlayAt(EffectTags.PlayerSteps, footStepAnchor);
    }

    private void PlayStep()
    {
        nextStepTime = Time.Now + (IsSprinting ? Rng.Visual.Range(a015SoundRateMin, a015SoundRateMax) : stepSoundRate);
        stepSound.PlayFlat();
    }
}
