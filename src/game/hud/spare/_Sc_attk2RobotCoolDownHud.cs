namespace Korvan.Game;

/// <summary>An earlier cooldown for the Korvan's second attack, which drains and then blinks.</summary>
public sealed class _Sc_attk2RobotCoolDownHud : Component
{
    private const int BlinkChild = 3;

    public Image pictoCoolDownCapacite = null!;

    private bool startCdCapacite;

    private float timerCapacite;
    private float cooldownCapacite;

    public void displayCoolDown(float capaciteCdTime)
    {
        timerCapacite = cooldownCapacite = capaciteCdTime;
        startCdCapacite = true;
        pictoCoolDownCapacite.Fill = 1;
    }

    protected override void OnFrame()
    {
        if (!startCdCapacite)
            return;
        timerCapacite -= Time.Delta;
        startCdCapacite = timerCapacite > 0;
        pictoCoolDownCapacite.Fill = startCdCapacite ? timerCapacite / cooldownCapacite : 0;
        if (!startCdCapacite)
            Run(ReadyBlink.Of(Entity[BlinkChild]));
    }
}
