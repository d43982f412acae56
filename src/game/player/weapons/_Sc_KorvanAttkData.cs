namespace Korvan.Game;

/// <summary>Remembers the effects that a Korvan's attack was built with, so that upgrades cannot switch them off.</summary>
public sealed class _Sc_KorvanAttkData : Component
{
    public AttackBonus Switches { get; private set; }

    public void setDataStats(in AttackBonus stats) => Switches = stats;
}
