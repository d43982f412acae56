namespace Korvan.Game;

/// <summary>The turrets and minions that a boss has in play.</summary>
public sealed class _Sc_BossSateliteLists : Component
{
    [Unbuilt]
    public void AddMinion(_Sc_CharaHealthOpti newMinion, bool add) { }

    [Unbuilt]
    public void AddTurret(_Sc_ArkruxTurret newTurret, bool add) { }

    [Unbuilt]
    public void cancelSatelites(int id) { }
}
