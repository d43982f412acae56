namespace Korvan.Game;

/// <summary>One ring that fills over a cooldown. It only shows: its owner decides when the cooldown is over.</summary>
public sealed class CooldownDial(Entity mount, UiGroup group, Image gauge, Image background)
{
    private float duration;
    private float elapsed;
    private bool runs;

    /// <summary>What the ring is set in.</summary>
    public Entity Mount => mount;
    public UiGroup Group => group;
    public Image Gauge => gauge;
    public Animator Animator => field ??= group.Require<Animator>();

    public void Start(float seconds)
    {
        Arm(seconds);
        runs = true;
    }

    /// <summary>Stops where it is, set for a cooldown of the given length.</summary>
    public void Freeze(float seconds)
    {
        Arm(seconds);
        runs = false;
        elapsed = 0;
    }

    public void Empty()
    {
        runs = false;
        elapsed = 0;
        gauge.Fill = 0;
    }

    public void Advance()
    {
        if (!runs)
            return;
        if (elapsed < duration)
        {
            elapsed += Time.Delta;
            gauge.Fill = elapsed / duration;
            return;
        }
        runs = false;
        gauge.Fill = 1;
        duration = elapsed = 0;
    }

    private void Arm(float seconds)
    {
        duration = seconds;
        gauge.Enabled = background.Enabled = true;
        Animator.SetBool("Idle", true);
    }
}
