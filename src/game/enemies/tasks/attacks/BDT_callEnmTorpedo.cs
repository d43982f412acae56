namespace Korvan.Game;

/// <summary>Calls a torpedo down on a point. Only its own hit box hurts.</summary>
public sealed class BDT_callEnmTorpedo : AiAction
{
    public Shared<Entity?> spawnPoint = new();

    protected override void Act()
    {
        if (
            spawnPoint.Value == null
            || Effects.Place<_Sc_torpedo>(EffectTags.EnmtorpedoObj, spawnPoint.Value.Position) is not { } torpedo
        )
            return;
        torpedo.Entity.GetInChildren<_Sc_PerpetuousHitBox>(includeInactive: true)!.setChara(Health);
        torpedo.setstats(0, canDot: false, 0, 0, canStun: false, 0, 0, 1);
        torpedo.manualStart(fromEnm: true);
    }
}
