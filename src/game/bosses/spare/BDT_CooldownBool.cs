namespace Korvan.Game;

/// <summary>Whether the first boss may use its third attack again.</summary>
public sealed class BDT_CooldownBool : AiCondition
{
    protected override bool Holds() => Owner[EnemyLayout.BossAttackTimer].Require<_Sc_InstantiateBoss1Attk3>().timeOver;
}
