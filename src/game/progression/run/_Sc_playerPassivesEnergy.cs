namespace Korvan.Game;

/// <summary>The energy passives that the player has learnt.</summary>
public sealed class _Sc_playerPassivesEnergy()
    : PassiveTable<_Sc_playerPassivesEnergy>(Passive.EnergyCodes, Passive.E028, [Passive.E034])
{
    public Dictionary<string, bool> energyPassives => Flags;
}
