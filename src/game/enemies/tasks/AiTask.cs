namespace Korvan.Game;

/// <summary>The base of the game's tree tasks. Its owner is the enemy's root.</summary>
public abstract class AiTask : Node
{
    protected _Sc_CharaHealthOpti Health => Owner.Require<_Sc_CharaHealthOpti>();
    protected _Sc_EnemyState? EnemyState => Owner.Get<_Sc_EnemyState>();

    /// <summary>The object of the enemy's room.</summary>
    protected Entity Room => Owner.Require<_Sc_enemySpawnSteps>().Room!;
}
