namespace Korvan.Game;

/// <summary>The attack passives that the player has learnt.</summary>
public sealed class _Sc_playerPassivesAttack()
    : PassiveTable<_Sc_playerPassivesAttack>(Passive.AttackCodes, Passive.A034, [Passive.A027, Passive.A029])
{
    public Dictionary<string, bool> attackPassives => Flags;
}
