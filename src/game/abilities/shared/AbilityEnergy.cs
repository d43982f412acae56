namespace Korvan.Game;

/// <summary>The energy that abilities earn for the Korvan.</summary>
public static class AbilityEnergy
{
    public static void Give(_Sc_energieRobot gauge, float amount)
    {
        gauge.incrementEnergy(amount, false);
        gauge.energyHealFeedback(amount);
        gauge.gainEnergyFx();
    }
}
