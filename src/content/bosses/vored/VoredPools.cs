namespace Korvan.Content;

/// <summary>The pools of Vored's weapons, lasers and effects.</summary>
public sealed class VoredPools : IPoolTable
{
    public const string Unbinding = "voredUnbinding";
    public const float UnbindingSeconds = 2;

    /// <summary>From the first rays of the mages to the blast in which they are gone.</summary>
    public const float SummonSeconds = 2.05f;

    /// <summary>Where the mages stand, from the spot on which Vored appears.</summary>
    internal static readonly Vector2[] MagePlaces = [new(-21, -5), new(21, -5), new(0, 9)];

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.Espadon, VoredWeapons.Espadon(unbound: false));
        pools.Effect(EffectTags.Espadon2, VoredWeapons.Espadon(unbound: true));
        pools.Effect(EffectTags.Sword, VoredWeapons.Sword(unbound: false));
        pools.Effect(EffectTags.SwordPhase2, VoredWeapons.Sword(unbound: true));
        pools.Effect(EffectTags.Hammer, VoredWeapons.Hammer(unbound: false));
        pools.Effect(EffectTags.HammerPhase2, VoredWeapons.Hammer(unbound: true));
        pools.Effect(EffectTags.DropWeapon, VoredWeapons.FallenWeapon);
        pools.Effect(EffectTags.VoredLaser, VoredBeams.Sweep);

        pools.Effect(EffectTags.VoredExplo, fx => Landing(fx, FxColor.Fire));
        pools.Effect(EffectTags.VoredExploCorrupted, fx => Landing(fx, FxColor.Hostile));
        pools.Effect(EffectTags.WeaponHit, fx => fx.Sparks(FxColor.Gold, 9));
        pools.Effect(EffectTags.WeaponVanish, fx => fx.Rise(FxColor.Fire, 10, 0.3f, "mote").Puff(FxColor.Smoke, 7));
        pools.Effect(EffectTags.AcientWeaponExplo, fx => fx.Explosion(FxColor.Gold, 13).Debris(Palette.Steel, 16, 12));
        pools.Effect(EffectTags.VoredSpawnFx, fx => Summoning(fx));
        pools.Effect(
            Unbinding,
            fx =>
                fx.Charge(FxColor.Fire, 46, UnbindingSeconds)
                    .Lightning(FxColor.Hostile, 26, UnbindingSeconds)
                    .Shifted(
                        late =>
                            late.Shockwave(FxColor.Hostile, 80)
                                .Debris(Palette.Steel, 44, 24)
                                .Sparks(FxColor.Fire, 50, 30)
                                .LightFlash(FxColor.Hostile, 90),
                        UnbindingSeconds
                    )
        );
        pools.Effect(EffectTags.DharuDeathHitFx, fx => fx.Explosion(FxColor.Fire, 13).Debris(FxColor.Bone, 16));
        pools.Effect(
            EffectTags.DharuDeathOverAllFx,
            fx =>
                BossPools.Finale(
                    fx.Rays(FxColor.Hostile, 54, _Sc_DharuDeathEffects.JoltSeconds),
                    _Sc_DharuDeathEffects.JoltSeconds
                )
        );
    }

    private static Entity Landing(Entity effect, Color color) =>
        effect
            .Shockwave(color, 18)
            .Sparks(color, 20, 12)
            .Debris(FxColor.Smoke, 14)
            .Dust(FxColor.Dust, 14, 8)
            .Scorch(11, 2.5f);

    private static Entity Summoning(Entity effect)
    {
        foreach (var mage in MagePlaces)
        {
            var torch = mage + new Vector2(-3 * MathF.CopySign(1, mage.X - 1), 9);
            effect
                .Shifted(
                    ray => ray.Jet(FxColor.Fire, torch.Length(), SummonSeconds - 0.6f),
                    offset: torch,
                    angle: (-torch).Angle()
                )
                .Shifted(
                    end => end.Pillar(FxColor.Fire).Puff(FxColor.Smoke, 13),
                    SummonSeconds,
                    mage + new Vector2(0, 3)
                );
        }
        return effect
            .Shifted(floor => floor.Portal(FxColor.Fire, 32, SummonSeconds), offset: new(0, -7))
            .Charge(FxColor.Fire, 38, SummonSeconds - 0.5f)
            .Shifted(
                late => late.Shockwave(FxColor.Fire, 70).Sparks(FxColor.Gold, 44, 28).LightFlash(FxColor.Fire, 80),
                SummonSeconds
            );
    }
}
