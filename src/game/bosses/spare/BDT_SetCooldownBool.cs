namespace Korvan.Game;

/// <summary>Holds back the first boss's third attack.</summary>
public sealed class BDT_SetCooldownBool : AiAction
{
    protected override void Act() =>
        Owner[EnemyLayout.BossAttackTimer].Require<_Sc_InstantiateBoss1Attk3>().timeOver = false;
}
