/*
 * Passes cooldown calls to one of two dials, the pilot's or the robot's, and adds the animator
 * pulses. A caller starts a fill through SetCdPilot or SetCdRobot, OnFrame advances both dials,
 * and the ready calls complete them. The private methods take the dial as an argument, so both
 * bodies behave alike.
 */
namespace Korvan.Game;

/// <summary>The cooldown dials of the pilot's ability and of the Korvan's second attack; the active body's is shown.</summary>
public sealed class _Sc_radialCoolDown : Singleton<_Sc_radialCoolDown>
{
    public CooldownDial pilot = null!;
    public CooldownDial robot = null!;
    public Image robotAttackIcon = null!;
    public _Sc_audioEvent? refusedSound;

    /// <summary>Starts the fill, or with <paramref name="display"/> only answers a press that came too early.</summary>
    public void SetCdPilot(float cooldown, bool display) => Set(pilot, cooldown, display);

    /// <inheritdoc cref="SetCdPilot"/>
    public void SetCdRobot(float cooldown, bool display) => Set(robot, cooldown, display);

    public void cdPilotReady() => ShowReady(pilot);

    public void cdRobotReady() => ShowReady(robot);

    public void hidePilotGauge() => Empty(pilot);

    public void hideRobotGauge() => Empty(robot);

    public void enablePilotGauge() => ShowOnly(pilot);

    public void enableRobotGauge()
    {
        robotAttackIcon.Sprite = HeroDataAsset.InPlay.SecondaryIcon;
        ShowOnly(robot);
    }

    /// <summary>
    /// The pilot's count goes back to 0 and stands still, but the fill already drawn stays.
    /// </summary>
    public void switchResetCD(float cooldown) => pilot.Freeze(cooldown);

    /// <summary>
    /// Within this class the alpha is raised by ShowReady alone, so a dial stays unseen until its
    /// first ready call.
    /// </summary>
    protected override void OnInstanceCreated() => pilot.Group.Alpha = robot.Group.Alpha = 0;

    protected override void OnFrame()
    {
        // Both run whichever is shown, so the hidden body's fill is up to date after a switch.
        pilot.Advance();
        robot.Advance();
    }

    /// <summary>
    /// "Start" is cleared after 0.1 seconds, but "Ready" stays set for 0.25.
    /// </summary>
    private static IEnumerator<Wait> Pulse(Animator animator, string flag)
    {
        animator.SetBool(flag, true);
        yield return Wait.Seconds(0.1f);
        animator.SetOnly(chosen: null, "Start", "Idle");
        yield return Wait.Seconds(0.15f);
        animator.SetBool("Ready", false);
    }

    private void Set(CooldownDial dial, float cooldown, bool pulseOnly)
    {
        if (!pulseOnly)
        {
            dial.Start(cooldown);
            return;
        }
        Run(Pulse(dial.Animator, "Start"));
        refusedSound.PlayFlat();
    }

    private void ShowReady(CooldownDial dial)
    {
        // Fills the ring even when the owner ends the cooldown early, say 3 seconds into 8.
        dial.Complete();
        dial.Group.Alpha = 1;
        Run(Pulse(dial.Animator, "Ready"));
    }

    private void Empty(CooldownDial dial)
    {
        dial.Empty();
        dial.Animator.SetOnly(chosen: null, "Start", "Ready", "Idle");
        this.Pulse(dial.Animator, "idleVide", Wait.Seconds(0.1f));
    }

    private void ShowOnly(CooldownDial dial)
    {
        pilot.Mount.Active = dial == pilot;
        robot.Mount.Active = dial == robot;
    }
}
