namespace Korvan.Game;

/// <summary>The values of <see cref="_Sc_EnemyState.SetState"/>.</summary>
public static class EnemyStates
{
    public const int Walk = 0;
    public const int Shoot = 1;
    public const int Dying = 2;
    public const int Hit = 3;
    public const int Stun = 4;
    public const int Recover = 5;
    public const int None = 6;
    public const int AttackLoop = 7;
}
