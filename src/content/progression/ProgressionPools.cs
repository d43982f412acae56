namespace Korvan.Content;

/// <summary>The effects of gaining experience, a level and a passive.</summary>
public sealed class ProgressionPools : IPoolTable
{
    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.PlayerGainXp, fx => fx.Rise(FxColor.Heal, 7));
        pools.Effect(
            EffectTags.PlayerLevelUp,
            fx => fx.Pillar(FxColor.Heal, 8).Ring(FxColor.Heal, 20).Rise(FxColor.Gold, 10)
        );
        pools.Effect(EffectTags.PassivePickedPurpleFx, fx => Learning(fx, FxColor.Heal));
        pools.Effect(EffectTags.PassivePickedRedFx, fx => Learning(fx, FxColor.Fire));
        pools.Effect(EffectTags.PassivePickedBlueFx, fx => Learning(fx, FxColor.Friendly));
    }

    private static Entity Learning(Entity fx, Color color) => fx.Ring(color, 16).Pillar(color, 6).Glint(color, 10);
}
