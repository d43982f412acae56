namespace Korvan.Game;

/// <summary>An attack that an enemy leaves in the world.</summary>
public interface IEnemyHazard
{
    _Sc_CharaHealthOpti? Attacker { get; }
}
