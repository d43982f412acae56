namespace Korvan.Game;

/// <summary>Sets the state of several portals, which are lit unless they close.</summary>
public sealed class BDT_ZavuvizSetUpPortal : AiAction
{
    public List<Entity> portailList = [];
    public int stateValue;

    protected override void Act()
    {
        foreach (var portal in portailList)
        {
            if (portal.Get<_Sc_zavuvizPortalAnimState>() is not { } _portalAnimState)
                continue;
            _portalAnimState.SetState(stateValue);
            _portalAnimState.activateLight2d(stateValue != HandStates.Death);
        }
    }
}
