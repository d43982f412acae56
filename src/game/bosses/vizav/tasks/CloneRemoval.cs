namespace Korvan.Game;

/// <summary>A task that sends a clone back to its pool without a death.</summary>
public abstract class CloneRemoval : AiAction
{
    protected static void PutToRest(Entity clone)
    {
        clone.DeathHandler().desactivateEnem();
        _Sc_camera.instance.removeFromTargets(clone[EnemyLayout.FightArea].Require<_Sc_playerInFA>().targetToSend);
        Sc_Cerveau.instance._sc_PotentialLaserTargets.UpadateTargetLis(clone, add: false);
        _Sc_voraceTargets.instance.addTarget(clone.Require<_Sc_CharaHealthOpti>(), add: false);
    }
}
