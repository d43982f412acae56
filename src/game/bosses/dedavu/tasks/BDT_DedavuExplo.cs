namespace Korvan.Game;

/// <summary>Sets off Dedavu's explosion.</summary>
public sealed class BDT_DedavuExplo : AiAction
{
    /// <summary>The owner by default.</summary>
    public Entity? positionSpawn;

    protected override void Act()
    {
        if (Effects.Place(EffectTags.DedavuExplo, (positionSpawn ?? Owner).Position) is not { } placed)
            return;
        Log.Info("foundexplo");
        if (placed.Get<_Sc_DedavuExplo>() is not { } explosion)
            return;
        Log.Info("foundexplo hasScript");
        explosion.enmSource = Health;
        explosion.ManualStart();
    }
}
