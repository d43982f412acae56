namespace Korvan.Game;

/// <summary>Whether the enemy's kind has an attack loop.</summary>
public sealed class BDT_DetectLoop : AiCondition
{
    protected override bool Holds() => EnemyState is { hasAttackLoop: true };
}
