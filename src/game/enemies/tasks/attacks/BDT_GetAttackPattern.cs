namespace Korvan.Game;

/// <summary>Deals the next attack from a bag.</summary>
public sealed class BDT_GetAttackPattern : AiAction
{
    public _Sc_AttackPatternManager _attkManager = null!;
    public Shared<int> nextAttck = 0;

    protected override void Act() => nextAttck.Value = _attkManager.getAttack();
}
