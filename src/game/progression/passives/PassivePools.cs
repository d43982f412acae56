namespace Korvan.Game;

/// <summary>Reaches the three pools by branch number.</summary>
public static class PassivePools
{
    /// <summary>What the branch can still offer; nothing for a number that is no branch.</summary>
    public static List<_Sc_passiveAsset> Of(int branch) =>
        branch switch
        {
            Passive.SurvivalBranch when _Sc_survivalList.Exists => _Sc_survivalList.instance.survivalPassivesList,
            Passive.AttackBranch when _Sc_attackList.Exists => _Sc_attackList.instance.attackPassivesList,
            Passive.EnergyBranch when _Sc_energyList.Exists => _Sc_energyList.instance.energyPassivesList,
            _ => [],
        };
}
