namespace Korvan.Game;

/// <summary>The critical hit that a boss takes through one of its hands.</summary>
public static class BossHands
{
    public const float CritChance = 100;
    public const float CritBonus = 30;
}
