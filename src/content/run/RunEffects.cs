namespace Korvan.Content;

/// <summary>The effects of arrivals, supply drops, shops and traps.</summary>
public sealed class RunEffects : IPoolTable
{
    private const float DropSeconds = 3.6f;

    /// <summary>The pilot's three drops and the care package.</summary>
    private const int MostDrops = 4;

    public static readonly Template Collapse = new(
        "Collapse",
        root =>
        {
            root.Debris(FxColor.Dust, 22, 16).Dust(FxColor.Dust, 20, 14).Add(new Expiry { Seconds = 4 });
            var settled = root.AddChild("Settled dust");
            settled.Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite("fx/glow"),
                    Size = new(16, 12),
                    Color = FxColor.Dust.WithAlpha(0.45f),
                    SortingLayer = SortingLayer.Ground,
                }
            );
            settled.Add(new _Sc_fadeOutSprite { delayBeforeAlpha = 1.2f, alphaSpeed = 0.03f });
        }
    );

    public static readonly Template CrystalBurst = new(
        "Crystal burst",
        root =>
            root.Shifted(burst => burst.Shockwave(FxColor.Friendly).Sparks(FxColor.Friendly), offset: new(0, 4))
                .Add(new Expiry { Seconds = 1 })
    );

    private static readonly Template Drone = new(
        "Supply drone",
        root =>
        {
            var drone = root.AddChild("Drone");
            var rig = drone.AddRig("run/drone", Motion.Hovering);
            rig.Renderer.SortingLayer = SortingLayer.Foreground;
            InSight.MarkLandmark(rig);

            // Steep, so that it comes down between the corners of the HUD.
            var flight = new Clip()
                .Eased(Ease.InOut)
                .Position(drone, (0, -8, 48), (2.6f, 0, 9), (DropSeconds - 0.1f, 0, 1.5f), (DropSeconds + 1.4f, 12, 58))
                .Flag(
                    carries => drone.Require<Rig>().SetSlotColor("crate", carries ? Color.White : Color.Clear),
                    (0, true),
                    (DropSeconds, false)
                );
            root.Animated(Controllers.Playing(flight));
            root.Add(new _Sc_feedBackLifeTime { lifeTime = flight.Length });
        }
    );

    public void Register(PoolCatalog pools)
    {
        void Effect(string tag, Action<Entity> recipes, int prefill = 1) =>
            pools.Effect(
                tag,
                new Template(
                    tag,
                    root =>
                    {
                        recipes(root);
                        root.Add<_Sc_ParticleManager>();
                    }
                ),
                prefill
            );

        Effect(
            EffectTags.PlayerSpawnFx,
            root => root.Shockwave(FxColor.Friendly, 26).Debris(FxColor.Dust, 16, 12).LightFlash(FxColor.Friendly)
        );
        Effect(
            EffectTags.PlayerSpawnFxUp,
            root => root.Dust(FxColor.Dust, 16, 12).Debris(FxColor.Dust, 14).Charge(FxColor.Friendly, 16, 1.1f)
        );
        Effect(
            EffectTags.BentoChargeFx,
            root => root.Charge(FxColor.Friendly, 14, 0.75f).Shifted(late => late.Ring(FxColor.Friendly), delay: 0.75f)
        );
        Effect(
            EffectTags.S043Fx,
            root =>
                root.Aura(FxColor.Gold, 9, DropSeconds)
                    .Shifted(late => late.Puff(FxColor.Dust).Ring(FxColor.Gold), DropSeconds),
            MostDrops
        );
        Effect(
            EffectTags.SpawnShopFx,
            root =>
                root.Charge(FxColor.Gold, 10, 0.3f)
                    .Shifted(late => late.Puff(FxColor.Bone).Glint(FxColor.Gold), delay: 0.3f)
        );
        Effect(EffectTags.PatrolHitWallAll, root => root.Sparks(FxColor.Gold, 12).Dust(FxColor.Dust, 10));
        Effect(EffectTags.PatrolHitWallAllSmall, root => root.Sparks(FxColor.Gold, 7, 5).Dust(FxColor.Dust, 6, 4));
        Effect(EffectTags.S106SpikeSmoke, root => root.Dust(FxColor.Dust, 3.5f, 2), prefill: 40);
        Effect(EffectTags.S106SpikeSmokeBig, root => root.Dust(FxColor.Dust, 5, 3), prefill: 24);
        pools.Effect(EffectTags.S043Drone, Drone, MostDrops);
    }
}
