namespace Korvan.Game;

/// <summary>The turrets and minions that a boss has in play.</summary>
public sealed class _Sc_BossSateliteLists : Component
{
    public const int Turrets = 0;
    public const int Minions = 1;

    public readonly List<_Sc_CharaHealthOpti> _minions = [];

    public readonly List<_Sc_ArkruxTurret> _turretList = [];

    public void AddTurret(_Sc_ArkruxTurret newTurret, bool add) => Register(_turretList, newTurret, add);

    public void AddMinion(_Sc_CharaHealthOpti newMinion, bool add) => Register(_minions, newMinion, add);

    /// <summary>Cancels the <see cref="Turrets"/> or kills the <see cref="Minions"/>, which leave the lists meanwhile.</summary>
    public void cancelSatelites(int id)
    {
        if (id == Turrets)
        {
            foreach (var turret in _turretList.ToArray())
                turret.cancelTurret();
            _turretList.Clear();
        }
        else if (id == Minions)
        {
            foreach (var minion in _minions.ToArray())
                minion.KillChara(isFromSelfDestroy: false);
        }
    }

    private static void Register<T>(List<T> list, T satellite, bool add)
    {
        if (add)
            list.Add(satellite);
        else
            list.Remove(satellite);
    }
}
