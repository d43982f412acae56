namespace Korvan.Content;

/// <summary>The burst of a switch: the area that hurts, the ring that sweeps shots away, the distortion, and their effects.</summary>
public sealed class PlayerBursts : IPoolTable
{
    private const float Radius = 26;
    private const float Width = 2 * Radius;
    private const float Seconds = 0.4f;

    private static readonly Curve Growth = Curve.Linear((0, 0.1f), (0.25f, 0.6f), (0.6f, 0.9f), (1, 1));

    public static readonly Template Area = new(
        "Burst area",
        area =>
        {
            area.Add(new _Sc_AoeStats { lifetime = 0.15f });
            var circle = area.Ensure(_Sc_AoeStats.Circle, "Circle");
            circle.Layer = Layers.Area;
            circle.Add(new CircleCollider { IsTrigger = true });
            circle.Add(new _Sc_AoeEffect { collSize = Radius, collSize2 = Radius / 2 });
        }
    );

    public static readonly Template Ring = new(
        "Burst ring",
        ring =>
        {
            var circle = ring.Ensure(_Sc_BurstLaunchEffect.Circle, "Circle");
            (circle.Tag, circle.Layer) = (Tags.Burst, Layers.Area);
            circle.Add(new CircleCollider { Radius = 0, IsTrigger = true });
            ring.Add(
                new _Sc_BurstLaunchEffect
                {
                    lifeTime = Seconds + 0.05f,
                    speed = 1 / Seconds,
                    sizeCurve = Growth,
                    baseSize = Radius,
                    burstSound = Sounds.SwitchBurst,
                }
            );
        }
    );

    public static void AsDistortion(Entity burst)
    {
        var wave = burst.AddChild("Wave");
        wave.Add(new DistortionRing { Radius = Radius, Strength = 0.45f });
        var mask = burst.AddChild("Mask");
        foreach (var color in (Color[])[FxColor.Friendly, FxColor.Shock, FxColor.Poison, FxColor.Fire])
            mask.AddChild("Circle")
                .Add(
                    new SpriteRenderer
                    {
                        Sprite = Art.Sprite("fx/bubble"),
                        Size = new(Width),
                        Color = color.WithAlpha(0.05f),
                        Blend = Blend.Additive,
                        SortingLayer = SortingLayer.FX,
                    }
                );
        burst.Add(
            new _Sc_burstEffect
            {
                renderObject = wave,
                maskObject = mask,
                sizeCurve = Growth,
                totalTime = 1,
                speed = 1.4f / Seconds,
            }
        );
    }

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.AoEObject, Area, prefill: 2);
        pools.Effect(EffectTags.SwitchBurst, Ring, prefill: 2);
        pools.Effect(EffectTags.BurstCt, Ring, prefill: 2);
        pools.Effect(
            EffectTags.BurstCtFx,
            fx =>
                fx.Gust(FxColor.Friendly, Width, Seconds)
                    .Sparks(FxColor.Friendly, Radius, 14)
                    .Shifted(dust => dust.Dust(FxColor.Dust, 14, 12), offset: new(0, -PlayerRoot.Ground))
        );
        pools.Effect(EffectTags.BurstImpact, fx => fx.LightFlash(FxColor.Friendly.Faded(0.5f), Width));
        pools.Effect(
            EffectTags.SwitchLightnings,
            fx =>
                fx.Shifted(bolt => bolt.Thunderbolt(FxColor.Friendly, 11), offset: new(0, -4))
                    .Lightning(FxColor.Friendly, 15, 0.4f)
        );
        pools.Effect(EffectTags.StunBurstFx, fx => fx.Lightning(FxColor.Shock, Radius, 0.3f));
        pools.Effect(EffectTags.ViolentBurstFx, fx => fx.Sparks(FxColor.Fire, Width, 24));
        pools.Effect(EffectTags.PoisonBurstFx, fx => fx.Bubbles(FxColor.Poison, Radius, 0.5f));
        pools.Effect(
            EffectTags.ViolentBurstHitFx,
            fx => fx.Slash(FxColor.Fire, 9).Sparks(FxColor.Fire, 12, 6, spread: 60),
            prefill: 8
        );
        pools.Effect(EffectTags.E041Fx, fx => fx.Thunderbolt(FxColor.Friendly, 14).Shockwave(FxColor.Friendly, 20));
    }
}
