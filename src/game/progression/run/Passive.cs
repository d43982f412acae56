namespace Korvan.Game;

/// <summary>The codes of the passives, and whether the player has learnt them.</summary>
/// <remarks>A code is its branch's letter (Survival, Attack, Energy) and three digits.</remarks>
public static partial class Passive
{
    public const int SurvivalBranch = 0;
    public const int AttackBranch = 1;
    public const int EnergyBranch = 2;

    /// <summary>Whether the passive is learnt; false while there is no player.</summary>
    public static bool Has(string code) =>
        TableOf(code) is { } table && table.TryGetValue(code, out bool learnt) && learnt;

    /// <summary>Sets the flag alone, without the effects of learning.</summary>
    public static void Set(string code, bool learnt = true)
    {
        var table = TableOf(code) ?? throw new InvalidOperationException($"No passive table can hold \"{code}\".");
        table[code] = learnt;
    }

    private static Dictionary<string, bool>? TableOf(string code) =>
        code switch
        {
            ['S', ..] when _Sc_playerPassivesSurvival.Exists => _Sc_playerPassivesSurvival.instance.survivalPassives,
            ['A', ..] when _Sc_playerPassivesAttack.Exists => _Sc_playerPassivesAttack.instance.attackPassives,
            ['E', ..] when _Sc_playerPassivesEnergy.Exists => _Sc_playerPassivesEnergy.instance.energyPassives,
            _ => null,
        };
}
