namespace Korvan.Game;

/// <summary>Brings a pilot who died in the tutorial back to the last checkpoint, and starts its fight over.</summary>
public sealed class _Sc_PlayerRespawnManager : Singleton<_Sc_PlayerRespawnManager>
{
    public Entity? lastCheckPoint;
    public _Sc_TriggerSalleEnemies? _salleEnemy;

    public void setNewCheckPoin(Entity spawnPoint, _Sc_TriggerSalleEnemies? room) =>
        (lastCheckPoint, _salleEnemy) = (spawnPoint, room);

    public void Respawn(_Sc_playerAnimState _sc_animState, _Sc_DamageBorderScreen _sc_damageBorder) =>
        Run(Respawning(_sc_animState, _sc_damageBorder));

    public void ResetEnemies()
    {
        if (_salleEnemy == null)
            return;
        foreach (var enemy in _salleEnemy.enemyTable.SelectMany(wave => wave.ennemyList))
            if (enemy != null)
                enemy.Require<_Sc_EnemyRespawner>().ManualStop();
    }

    private IEnumerator<Wait> Respawning(_Sc_playerAnimState _sc_animState, _Sc_DamageBorderScreen _sc_damageBorder)
    {
        var screen = _Sc_RespawnBlackScreen.instance;
        var pilot = ThePlayer.Hub._sc_piloteHealth;
        Pause.instance.enableRespawnComponent();
        screen.ManualStart();
        yield return Wait.Seconds(1 / screen.fadeSpeed);

        _salleEnemy?.destroyEnmProjectiles();
        if (lastCheckPoint != null)
            ThePlayer.MoveTo(lastCheckPoint.Position);
        pilot.Resethealth();

        // The last enemy may have fallen with the pilot. What it drops is then on its way, and the fight stays won.
        bool fightsAgain = _salleEnemy?.enemyTable.Exists(wave => wave.enemyCount > 0) == true;
        if (fightsAgain)
            ResetEnemies();
        _sc_damageBorder.stopCloseDeath();
        _sc_animState.instantIdle();
        yield return Wait.Seconds(1 / screen.fadeSpeed + screen.delayBetweenFades);

        ThePlayer.Hub.freeInfiniteStun();
        pilot.isInFrameInvincible = false;
        yield return Wait.Seconds(0.6f);

        if (fightsAgain)
            _salleEnemy?.resetEnmCount();
        yield return Wait.Seconds(1);
        pilot.isInvincible = false;
    }
}
