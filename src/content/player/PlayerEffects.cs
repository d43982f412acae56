using static Korvan.Content.FxColor;

namespace Korvan.Content;

/// <summary>The pictures of moving, firing, being hurt and being healed.</summary>
public sealed class PlayerEffects : IPoolTable
{
    private const float ShieldCharge = _Sc_energieRobot.ShieldStartTime + _Sc_energieRobot.ShieldLoopTime;

    private static readonly Vector2 Feet = new(0, -PlayerRoot.Ground);
    private static readonly Color Shield = Color.Hex(0x7db0ff);
    private static readonly Color Heart = Color.Hex(0xff7060);

    public void Register(PoolCatalog pools)
    {
        RegisterMotion(pools);
        RegisterFiring(pools);
        RegisterHealth(pools);
        RegisterEnergy(pools);
    }

    private static void RegisterMotion(PoolCatalog pools)
    {
        pools.Effect(EffectTags.PlayerSteps, fx => fx.Dust(Dust.WithAlpha(0.7f), 2.2f, 2), prefill: 4);
        pools.Effect(EffectTags.SprinterFx, fx => fx.Shifted(sparks => sparks.Sparks(Gold, 4, 2), offset: Feet));
        foreach (var octant in DashOctant.All)
            pools.Effect(
                octant.Smoke,
                fx => fx.Dust(Dust, 6).Shifted(kick => kick.Sparks(Dust, 12, 5, spread: 40), angle: octant.Angle + 180)
            );
        pools.Effect(EffectTags.PlayerDashTrail, Afterglow, prefill: 12);
        pools.Effect(EffectTags.PlayerEndDash1, fx => Skid(fx, 180));
        pools.Effect(EffectTags.PlayerEndDash2, fx => Skid(fx, 0));
        pools.Effect(EffectTags.PlayerSpeedline, fx => fx.SpeedLines(Color.White, 6, 0.16f));
        pools.Effect(EffectTags.PlayerSpeedlineSpike, fx => fx.SpeedLines(Fire, 8, 0.2f).Slash(Fire, 10));
        pools.Effect(EffectTags.A032Fx, fx => fx.SpeedLines(Gold, 5, 0.14f));
        pools.Effect(EffectTags.InsatiableRemnanceFx, fx => fx.Charge(Cobalt, 9, 0.25f));
        pools.Effect(EffectTags.A031ReadyFx, fx => fx.Charge(Gold, 12, 0.45f).Glint(Gold, 8));
        pools.Effect(
            EffectTags.A031Proj,
            new Template("Dash shot", root => root.AsPlayerShot().Wearing("shots/dart", ShotHalo.Telling))
        );
        pools.Effect(EffectTags.MineSpawnFx, fx => fx.Ring(Friendly, 7).Dust(Dust, 4));
        pools.Effect(EffectTags.S041Fx, fx => fx.Shockwave(Friendly, 2 * _Sc_BurstLaunchEffect.PassiveSize));
    }

    private static void RegisterFiring(PoolCatalog pools)
    {
        pools.Effect(EffectTags.Muzzle1, fx => fx.Muzzle(Friendly), prefill: 6);
        pools.Effect(EffectTags.Muzzle2, fx => fx.LightFlash(Friendly.Faded(0.45f), 22), prefill: 6);
        pools.Effect(EffectTags.Muzzle1Poison, fx => fx.Muzzle(Poison));
        pools.Effect(EffectTags.Muzzle2Poison, fx => fx.LightFlash(Poison.Faded(0.45f), 22));
        pools.Effect(EffectTags.MuzzleBuff, fx => fx.Muzzle(Gold, 7));
        pools.Effect(EffectTags.DamageUpFx, fx => fx.Rise(Fire).Glint(Gold, 7));
        pools.Effect(EffectTags.KomboSliceFx, fx => fx.Glint(Friendly, 4, 0.7f).Charge(Friendly, 5, 0.3f), prefill: 5);
    }

    private static void RegisterHealth(PoolCatalog pools)
    {
        pools.Effect(EffectTags.HitPlayer, fx => fx.Behind(hit => hit.Impact(Heart, 9)).Sparks(Heart, 14, 6));
        pools.Effect(EffectTags.HitPlayerShield, fx => fx.Behind(hit => hit.Impact(Shield, 9)).Frost(Shield, 11));
        pools.Effect(EffectTags.HealGainFx, fx => fx.Heal(Heal));
        pools.Effect(EffectTags.HardSkinFx, fx => fx.Dome(Bone, 10, 0.3f).Sparks(Gold, 14, 7, spread: 70));
        pools.Effect(
            EffectTags.UltimatePrideFx,
            fx => fx.Charge(Fire, 14, 0.9f).Shifted(late => late.Pillar(Fire), 0.9f, Feet)
        );
        pools.Effect(EffectTags.S033Fx, fx => fx.Frost(Frost).Shifted(aura => aura.Aura(Frost, 10, 5), offset: Feet));
        pools.Effect(EffectTags.SchrapnelFx, fx => fx.Sparks(Fire, 24, 16).Debris(Bone, 12));
        pools.Effect(
            EffectTags.VenomousRevengeFx,
            fx => fx.Charge(Poison, 10).Shifted(late => late.Puff(Poison), 0.5f)
        );
        pools.Effect(EffectTags.PlayerdeathBackGround, new Template("Death backdrop", DeathBackdrop));
    }

    private static void RegisterEnergy(PoolCatalog pools)
    {
        pools.Effect(EffectTags.EnergyGainFx, fx => fx.Rise(Friendly, 8, picture: "mote").Glint(Friendly, 8));
        pools.Effect(
            EffectTags.SacredAuraFx,
            fx => fx.Charge(Gold, 18, 0.8f).Shifted(late => late.Pillar(Gold, 10), 0.8f, Feet)
        );
        pools.Effect(EffectTags.AddShieldStartFx, fx => Concentration(fx, Shield));
        pools.Effect(EffectTags.AddShieldStartFxA030, fx => Concentration(fx, Fire));
        pools.Effect(EffectTags.AddShieldEndFx, fx => Blessing(fx, Shield));
        pools.Effect(EffectTags.AddShieldEndFxA030, fx => Blessing(fx, Fire));
        pools.Effect(EffectTags.S034Fx, fx => fx.Dome(Gold, 13, 2.4f));
        pools.Effect(EffectTags.A035FX, fx => fx.Shockwave(Friendly, 22).Sparks(Friendly, 22, 14));
    }

    private static void Afterglow(Entity fx) =>
        fx.Emit(
            "glow",
            Friendly.Faded(0.5f),
            new()
            {
                Burst = 1,
                Lifetime = 0.22f,
                Size = 8,
                Blend = Blend.Additive,
                SizeOverLife = LifeCurve.Dwindle,
                AlphaOverLife = LifeCurve.Dwindle,
                SortingLayer = SortingLayer.Background,
            }
        );

    private static void Skid(Entity fx, float heading) =>
        fx.Dust(Dust, 4, 4).Shifted(grit => grit.Sparks(Dust, 6, 3, spread: 50), angle: heading);

    private static void Concentration(Entity fx, Color color) =>
        fx.Charge(color, 16, ShieldCharge).Shifted(aura => aura.Aura(color, 13, ShieldCharge), offset: Feet);

    private static void Blessing(Entity fx, Color color) =>
        fx.Dome(color, 12, 0.6f).Rise(color, 8).Shifted(wave => wave.Shockwave(color, 22), offset: Feet);

    /// <summary>The room sinks into the dark, and leaves the pilot in a pool of light.</summary>
    private static void DeathBackdrop(Entity backdrop)
    {
        const float PilotsFeet = 9.5f - PlayerRoot.Ground;
        var dark = backdrop.Add(
            new SpriteRenderer
            {
                Sprite = Art.White,
                Size = new(600),
                Color = Color.Clear,
                SortingLayer = SortingLayer.GrosEffets,
                SortingOrder = 2,
            }
        );
        var pool = backdrop
            .AddChild("Pool of light", new(0.6f, PilotsFeet))
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite("fx/glow"),
                    Size = new(40, 18),
                    Color = Color.Clear,
                    Blend = Blend.Additive,
                    SortingLayer = SortingLayer.GrosEffets,
                    SortingOrder = 3,
                }
            );
        var fall = new Clip()
            .Eased(Ease.Out)
            .Float(alpha => dark.Color = Ink.WithAlpha(alpha), (0, 0.3f), (0.6f, 0.94f))
            .Float(alpha => pool.Color = Heart.WithAlpha(alpha), (0, 1), (1, 0.5f));
        // In game time, so that it stays light while the deadly blow is held.
        backdrop.Animated(Controllers.Playing(fall, "death"));
        backdrop.Add<_Sc_PlayerDeathBackgroundAnimState>();
    }
}
