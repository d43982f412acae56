namespace Korvan.Content;

/// <summary>The effects of gaining experience, a level and a passive.</summary>
public sealed class ProgressionPools : IPoolTable
{
    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.PlayerGainXp, fx => fx.Rise(FxColor.Heal, 7));
        pools.Effect(EffectTags.PlayerLevelUp, fx => fx.Ascension(FxColor.Gold, 15, 1.8f).Ring(FxColor.Heal, 26, 0.6f));
        pools.Effect(EffectTags.PassivePickedPurpleFx, fx => Learning(fx, FxColor.Heal));
        pools.Effect(EffectTags.PassivePickedRedFx, fx => Learning(fx, FxColor.Fire));
        pools.Effect(EffectTags.PassivePickedBlueFx, fx => Learning(fx, FxColor.Friendly));
    }

    private static Entity Learning(Entity fx, Color color) => fx.Ascension(color, 11, 1.2f).Glint(color, 10);
}
