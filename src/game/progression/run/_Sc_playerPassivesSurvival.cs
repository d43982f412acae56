namespace Korvan.Game;

/// <summary>The survival passives that the player has learnt.</summary>
public sealed class _Sc_playerPassivesSurvival()
    : PassiveTable<_Sc_playerPassivesSurvival>(Passive.SurvivalCodes, Passive.S032, [])
{
    public Dictionary<string, bool> survivalPassives => Flags;
}
