/*
 * Runs a turret as one chain of coroutines: activate starts StartUp the first time, which shows
 * the warning lines, waits and then calls activate again to start Firing. Firing triggers the guns
 * collected in OnStart, while OnFrame sweeps the entity. Silence pauses both through silentUntil,
 * whereas desactivate sets roomCleared, which nothing here clears again. The nextTrigger handle
 * keeps a second chain from starting beside a running one.
 */
namespace Korvan.Game;

/// <summary>A turret that warns, then sweeps and fires its level guns until its room is cleared.</summary>
public sealed class _Sc_LdoEnmAttkLoop : Component
{
    /// <summary>The child that a hittable turret switches on when it wakes.</summary>
    public const int HurtBoxChild = 5;

    private const int PillarRising = 0;
    private const int PillarIdle = 1;
    private const int PillarDying = 2;
    private const float PillarRiseSeconds = 0.45f;
    private const float DeathSeconds = 0.3335f;

    public bool activateAtLaunch;
    public bool canLoop = true;
    public float loopExtraTime;
    public float startUpDelay;
    public List<_Sc_LineRendererSign> lines = [];
    public bool canSpin = true;

    /// <summary>The sweep's frequency in radians a second, and its reach in degrees.</summary>
    public float rotSpeed = 10;
    public float maxRotation = 30;
    public bool isInvincible;
    public bool isFromIntios;
    public _Sc_intiosPillierAnimState? _pilierAnimState;

    public bool isDisabled;

    /// <summary>The seconds between triggers: the last gun's cooldown.</summary>
    private float LoopTime;
    private bool mustStartUp = true;
    private bool hasStarted;

    /// <summary>Off for good.</summary>
    private bool roomCleared;

    private List<_Sc_LdoEnemyShoot> ldoEnmShoot = [];
    private Sequence nextTrigger;
    private float silentUntil;

    public bool IsDisabled => isDisabled;

    private bool IsSilenced => Time.Now < silentUntil;

    private _Sc_StunState? _stunstate => Get<_Sc_StunState>();

    public void activate()
    {
        // With canLoop off, Firing ends after one pass, so a later call gets through here and
        // triggers the guns again.
        if (roomCleared || nextTrigger.IsRunning)
            return;
        if (mustStartUp)
        {
            nextTrigger = Run(StartUp());
            return;
        }
        hasStarted = true;
        nextTrigger = Run(Firing());
    }

    public void desactivate()
    {
        (hasStarted, roomCleared) = (false, true);
        // A running Firing sees roomCleared only after its current wait, so the guns are silenced
        // at once.
        SilenceGuns(true);
    }

    /// <summary>Holds the sweep and the fire for a while.</summary>
    public void Silence(float seconds)
    {
        // The latest call sets the end, even if an earlier one would have lasted longer. The guns
        // come back at the first pass of Firing after that time, not at the moment itself.
        silentUntil = Time.Now + seconds;
        SilenceGuns(true);
    }

    public void launchDeath()
    {
        // Sweep and fire stop now, and the entity stays for DeathSeconds to show the dying pillar.
        desactivate();
        ShowPillar(PillarDying);
        Entity.Destroy(DeathSeconds);
    }

    public void desactivatePoison()
    {
        foreach (var gun in ldoEnmShoot)
            gun.canDot = false;
    }

    public void Resactivate()
    {
        if (isDisabled)
            return;
        // Only the guns' isDead flag is cleared: a silence still runs its time and a finished
        // Firing is not restarted.
        SilenceGuns(false);
        Log.Info("resactivate");
    }

    protected override void OnStart()
    {
        ShowPillar(PillarRising);
        // The turret may be shut down while the pillar is still rising, and the idle state must
        // not then replace the dying one.
        RunAfter(PillarRiseSeconds, () => ShowPillar(roomCleared ? PillarDying : PillarIdle));
        ldoEnmShoot = Entity.GetAll<_Sc_LdoEnemyShoot>();
        // Read once, so a later change of the gun's cooldown does not alter the rhythm. Without
        // guns it stays 0 and only loopExtraTime spaces the passes.
        if (ldoEnmShoot.Count > 0)
            LoopTime = ldoEnmShoot[^1].cdTime;
        if (activateAtLaunch)
            activate();
    }

    protected override void OnFrame()
    {
        // The angle comes from the game clock, so after a silence the sweep resumes where the sine
        // has got to. With the defaults it swings between -30 and 30 degrees, once in about 0.63
        // seconds.
        if (canSpin && hasStarted && !IsSilenced)
            Entity.Angle = maxRotation * MathF.Sin(Time.Now * rotSpeed);
    }

    private IEnumerator<Wait> StartUp()
    {
        foreach (var line in lines)
            if (line.Enabled)
                line.activate(true);
        if (!isInvincible)
            Entity[HurtBoxChild].Active = true;
        yield return Wait.Seconds(startUpDelay);

        foreach (var line in lines)
            line.activate(false);
        (mustStartUp, nextTrigger) = (false, default);
        // This coroutine is still running here, so nextTrigger had to be cleared first: otherwise
        // activate would return at its IsRunning test and Firing would never start.
        activate();
    }

    private IEnumerator<Wait> Firing()
    {
        while (!roomCleared)
        {
            // A silenced or stunned pass skips its shots but keeps the rhythm. With canLoop off,
            // that skipped pass is the only one.
            if (!IsSilenced && _stunstate is not { isStun: true })
            {
                SilenceGuns(false);
                foreach (var gun in ldoEnmShoot)
                    gun.checkTirLaunch();
            }
            if (!canLoop)
                yield break;
            yield return Wait.Seconds(LoopTime + loopExtraTime);
        }
    }

    private void SilenceGuns(bool silent)
    {
        foreach (var gun in ldoEnmShoot)
            gun.isDead = silent;
    }

    private void ShowPillar(int state)
    {
        if (isFromIntios)
            _pilierAnimState?.SetState(state);
    }
}
