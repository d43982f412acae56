namespace Korvan.Game;

/// <summary>An earlier energy gauge, with a mark for when there is enough to switch.</summary>
public sealed class _Sc_backUpEnergieRobotHud : Component
{
    public Image energyGauge = null!;
    public Entity halfPointHighLighter = null!;
    public Entity minimimOk = null!;
    public Image dotFeedBack = null!;
    public Entity switchText = null!;
    public Entity? switchFx;

    public void updateEnergy() =>
        energyGauge.Fill = _Sc_energieRobot.currentEnergy / Sc_Cerveau.instance._sc_energieRobot.maxEnergy;

    public void halfFilled(bool filled)
    {
        halfPointHighLighter.Active = minimimOk.Active = filled;
        if (!filled || Sc_Cerveau.instance.sc_switch.IsPilot)
            switchText.Active = filled;
        switchFx?.Active = filled;
    }

    public void displayDotDamage(bool display) => dotFeedBack.Enabled = display;
}
