namespace Korvan.Game;

/// <summary>Reads the lengths of the wind-up and the recovery from the enemy's clips.</summary>
public sealed class BDT_getAnimationTime : AiAction
{
    public Shared<float> startUpTime = 0;
    public Shared<float> _RecoverTime = 0;
    public float speedStartUp = 1;
    public float speedRecover = 1;

    protected override void Act()
    {
        var enemyAnim = Owner[EnemyLayout.Skeleton].Require<_Sc_animationsTime>();
        startUpTime.Value = speedStartUp * enemyAnim.attackTime;
        _RecoverTime.Value = speedRecover * enemyAnim.recoverTime;
    }
}
