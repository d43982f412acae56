namespace Korvan.Game;

/// <summary>The end of the trap run, which stops its traps for good.</summary>
public sealed class _Sc_S106endTrigger : Component
{
    public _Sc_TrapActivationSystem? _trapsmaster;
    public _Sc_TriggerSalleEnemies _triggerSalleEnm = null!;
    public bool roomEnded;

    public void endTrapRoom()
    {
        roomEnded = true;
        if (_trapsmaster == null)
            return;
        _trapsmaster.activateAllTraps(false);
        _trapsmaster.StopAllTrapsPermanently();
        _triggerSalleEnm.destroyEnmProjectiles();
        _triggerSalleEnm.trapsAreDone = true;
    }
}
