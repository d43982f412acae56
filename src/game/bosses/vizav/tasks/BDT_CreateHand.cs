namespace Korvan.Game;

/// <summary>Opens a hand's portal and ties it to the boss, unless the tree still holds the last one.</summary>
public sealed class BDT_CreateHand : AiAction
{
    public Shared<Entity?> handSpawnpoint = new();
    public Shared<Entity?> handSpawned = new();

    protected override void Act()
    {
        if (handSpawned.Value != null || handSpawnpoint.Value is not { } spot)
            return;
        if ((handSpawned.Value = Effects.Take(EffectTags.BossBiome1handPortal)) is not { } portal)
            return;
        portal.Position = spot.Position;
        portal.SetParent(Owner);
        portal[HandPortalLayout.Hand].Active = false;
        portal.Active = true;

        var ticker = portal[HandPortalLayout.Timer].Require<BehaviourManualTick>();
        ticker.resetBehavior();
        ticker.startTicking();
        portal[HandPortalLayout.Sign]
            .Require<_Sc_portailVizavAnimStateV3>()
            .setState(_Sc_portailVizavAnimStateV3.Create);
        Owner.Require<_Sc_BossSateliteManager>().SateliteActiveNumber(add: true);
    }
}
