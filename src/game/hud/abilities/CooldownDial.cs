namespace Korvan.Game;

/// <summary>One ring that fills over a cooldown. It only shows: its owner decides when the cooldown is over.</summary>
public sealed class CooldownDial(Entity mount, UiGroup group, Image radialGauge, Image radialGaugeBg)
{
    private float coolDownToApply;
    private float currentCoolDown;
    private bool canRun;

    /// <summary>What the ring is set in.</summary>
    public Entity Mount => mount;
    public UiGroup Group => group;

    public Animator Animator => field ??= group.Require<Animator>();

    public void Start(float seconds)
    {
        Arm(seconds);
        canRun = true;
    }

    /// <summary>Stops where it is, set for a cooldown of the given length.</summary>
    public void Freeze(float seconds)
    {
        Arm(seconds);
        canRun = false;
        currentCoolDown = 0;
    }

    public void Empty()
    {
        canRun = false;
        currentCoolDown = 0;
        radialGauge.Fill = 0;
        radialGaugeBg.Enabled = false;
    }

    public void Advance()
    {
        if (!canRun)
            return;
        if (currentCoolDown < coolDownToApply)
        {
            currentCoolDown += Time.Delta;
            radialGauge.Fill = currentCoolDown / coolDownToApply;
            return;
        }
        Complete();
    }

    /// <summary>Fills up at once: the cooldown is over.</summary>
    public void Complete()
    {
        canRun = false;
        radialGauge.Fill = 1;
        coolDownToApply = currentCoolDown = 0;
    }

    private void Arm(float seconds)
    {
        coolDownToApply = seconds;
        radialGauge.Enabled = radialGaugeBg.Enabled = true;
        Animator.SetBool("Idle", true);
    }
}
