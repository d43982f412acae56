namespace Korvan.Game;

/// <summary>Sets the state of the sign on the portal that the boss carries.</summary>
public sealed class BDT_portalSetState : AiAction
{
    public int stateValue;

    protected override void Act() =>
        Owner[EnemyLayout.VizavIconDriver].Require<_Sc_portailVizavAnimStateV3>().setState(stateValue);
}
