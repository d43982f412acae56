/*
 * Keeps a public tally that callers raise or lower by one, starting from zero.
 */
namespace Korvan.Game;

/// <summary>Counts the player's living bodies.</summary>
public sealed class _Sc_DeathCount : Component
{
    public int currentCharaAlive;

    public void reduceCountChara() => currentCharaAlive--;

    public void addCountChara() => currentCharaAlive++;
}
