namespace Korvan.Content;

/// <summary>The effects of the Rime Archive's special rooms.</summary>
public sealed class ArchiveRoomEffects : IPoolTable
{
    public void Register(PoolCatalog pools)
    {
        pools.Effect(
            EffectTags.S301Fx,
            fx =>
                fx.Frost(FxColor.Frost, 14)
                    .BuildUp(FxColor.Frost, 18, 1.5f, late => late.Ring(FxColor.Frost, 70, 0.8f))
                    .Shifted(late => late.Ring(FxColor.Frost, 70, 0.8f), delay: 1.75f)
        );
        pools.Effect(
            EffectTags.S303Fx,
            fx =>
                fx.Ring(FxColor.Gold, 30, 0.6f)
                    .BuildUp(FxColor.Hostile, 22, 1.75f, late => late.Shockwave(FxColor.Hostile, 70))
        );
        pools.Effect(
            EffectTags.S303EndFx,
            fx =>
                fx.BuildUp(FxColor.Gold, 20, 1.25f, late => late.Ring(FxColor.Gold, 26).Glint(FxColor.Gold, 14, 0.85f))
        );
        pools.Effect(
            EffectTags.S305StartFx,
            fx => fx.Ring(FxColor.Friendly, 26, 0.5f).Dome(FxColor.Friendly, 12, 0.75f)
        );
        pools.Effect(EffectTags.S305HitFx, fx => fx.Impact(FxColor.Hostile, 9).Debris(FxColor.Frost, 9, 5));
        pools.Effect(
            EffectTags.S305DeathFx,
            fx =>
                fx.Lightning(FxColor.Hostile, 12, 1.5f)
                    .Shifted(late => late.Explosion(FxColor.Frost, 22).Debris(FxColor.Frost, 22, 16), delay: 1.5f)
        );
        pools.Effect(
            EffectTags.S305WinFx,
            fx => fx.BuildUp(FxColor.Gold, 20, 1.6f, late => late.Shockwave(FxColor.Gold, 30).Glint(FxColor.Gold, 14))
        );
        pools.Effect(
            EffectTags.S306StartFx,
            fx => fx.BuildUp(FxColor.Heal, 16, 0.75f, late => late.Shockwave(FxColor.Heal, 40))
        );
        pools.Effect(
            EffectTags.S306EndFx,
            fx =>
                fx.Lightning(FxColor.Heal, 14, 1)
                    .Shifted(late => late.Puff(FxColor.Smoke, 10).Sparks(FxColor.Heal, 16, 14), delay: 1)
        );
        pools.Effect(
            EffectTags.S306EclairLink,
            ChipPools.Bolt(FxColor.Heal).With(bolt => bolt.Require<_Sc_PassifE028EclairShape>().lifeTime = 0.8f)
        );
    }
}
