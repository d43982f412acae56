namespace Korvan.Game;

/// <summary>Sets off Dedavu's explosion.</summary>
public sealed class BDT_DedavuExplo : AiAction
{
    /// <summary>The owner by default.</summary>
    public Entity? positionSpawn;

    protected override void Act() =>
        Effects.Place(EffectTags.DedavuExplo, (positionSpawn ?? Owner).Position)?.Get<_Sc_DedavuExplo>()?.ManualStart();
}
