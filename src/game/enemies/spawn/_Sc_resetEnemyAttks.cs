namespace Korvan.Game;

/// <summary>Re-arms or silences all the guns on its object.</summary>
public sealed class _Sc_resetEnemyAttks : Component
{
    private List<_Sc_attkEnnemy> _attkArray = [];

    public void resetAttks()
    {
        foreach (var gun in _attkArray)
            gun.Revive();
    }

    public void cutAllAttks(bool desactivate)
    {
        foreach (var gun in _attkArray)
            gun.isDead = desactivate;
    }

    protected override void OnCreated() => _attkArray = Entity.GetAll<_Sc_attkEnnemy>();
}
