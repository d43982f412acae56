using static Korvan.Content.AbilityParts;

namespace Korvan.Content;

/// <summary>The shots that abilities fire, each with a look of its own.</summary>
public sealed class AbilityShots : IPoolTable
{
    private const float RingRadius = 10;
    private const float StormRadius = 17;

    public static Template BoomerangMark => Made("Boomerang mark", root => root.AsCircle(2, Tags.BoomerangEnd));

    public static Template DeathOrb =>
        Made(
            "Death orb",
            root =>
            {
                var shot = AsShot(root, radius: 1);
                var orb = root.AddChild("Orb");
                var visual = orb.AddHidden("Visual")
                    .Dome(FxColor.Cobalt, 14)
                    .Lightning(FxColor.Friendly, 13, EffectRecipes.Forever);
                visual.AddChild("Core").AsPicture("void", 1.7f, SortingLayer.FX);
                orb.AsCircle(7);
                orb.Add(
                    new _Sc_DeathOrb
                    {
                        damages = 36,
                        interval = 0.25f,
                        orb = [visual],
                        growthCurve = Swelling(),
                        growthSpeed = 3,
                        originalSize = Vector2.One,
                        moveStartUp = 0.1f,
                    }
                );
                (shot.deathOrb, shot.canMove) = (visual, false);
            }
        );

    /// <summary>A dart of one colour, made for one launch. Its own afflictions count only for a random fan.</summary>
    public static Template Dart(Color color, Action<_Sc_pistolBullet>? change = null) =>
        Made(
            "Dart",
            root =>
            {
                var shot = AsShot(
                    root,
                    radius: 1.1f,
                    look => look.Trail(color, 1.3f, 0.2f).Glow(color, 5).AsPicture("dart", layer: SortingLayer.FX)
                );
                change?.Invoke(shot);
                shot.Splitting();
            }
        );

    public static Template Disc => Made("Disc", root => AsShot(root, radius: 1.5f, look => Whirl(look, "disc", 0.7f)));

    public static Template Ring(int count, Color color, string picture) =>
        new(
            "Ring",
            root =>
            {
                for (int i = 0; i < count; i++)
                {
                    var orb = root.AddChild("Orb", Maths.Direction(360f * i / count) * RingRadius);
                    AsShot(
                        orb,
                        radius: 2,
                        look => look.Trail(color, 1.8f, 0.25f).Glow(color, 6).AsPicture(picture, 1, SortingLayer.FX)
                    ).desactivateOnAwake = false;
                    orb.Add(new _Sc_rotateAround { rotationSpeed = 200 });
                    orb.Add(
                        new _Sc_instatiationFeedBack
                        {
                            instantiFeedBack = Passing("Orb appears", 0.6f, fx => fx.Ring(color, 7)),
                            feedBackSpawnPoint = orb,
                        }
                    );
                }
                root.Add<_Sc_abilityGetInfo>();
                root.Add(new _Sc_gravityProj { deathProjFx = Passing("Orb ends", 0.6f, fx => fx.Impact(color, 5)) });
            }
        );

    private static Template Boomerang =>
        new(
            "Boomerang",
            root =>
            {
                var shot = AsShot(root, radius: 2, look => Whirl(look, "boomerang", 0.95f));
                (shot.bulletRotatingSpeed, shot.vanishFxSpawnPoint) = (720, root);
            }
        );

    private static Template Knife =>
        new(
            "Knife",
            root =>
                AsShot(
                    root,
                    radius: 1,
                    look => look.Trail(FxColor.Frost, 0.8f).AsPicture("knife", 0.8f, SortingLayer.FX)
                )
        );

    private static Template Javelin =>
        new(
            "Javelin",
            root =>
                AsShot(
                    root,
                    radius: 1.4f,
                    look => look.Trail(FxColor.Gold, 1.2f, 0.22f).AsPicture("javelin", layer: SortingLayer.FX)
                ).javelotHitSpawnPosition = root
        );

    private static Template BurstOrb =>
        new(
            "Burst orb",
            root =>
                AsShot(
                        root,
                        radius: 2,
                        look =>
                            look.Dome(FxColor.Friendly, 9)
                                .Glow(FxColor.Friendly, 12)
                                .AsPicture("moon", 1.1f, SortingLayer.FX)
                    )
                    .Armourable()
                    .Entity[ShotLayout.Armour]
                    .LocalScale = new(2.3f)
        );

    private static Template ThunderOrb =>
        new(
            "Thunder orb",
            root => AsShot(root, radius: 1.2f).thunderOrb = AsStorm(root.AddChild("Storm"), damage: 34, interval: 0.6f)
        );

    // The storm of a passive: it stands where a shocked enemy died, for as long as its glints last.
    private static Template StandingStorm =>
        new(
            "Standing storm",
            root =>
            {
                root.Glint(FxColor.Shock, 6, 3);
                AsStorm(root.Ensure(new(6), "Storm"), damage: 10, interval: 1);
                root.Add<_Sc_ParticleManager>();
            }
        );

    private static Template Rocket =>
        new(
            "Rocket",
            root =>
            {
                var shot = AsShot(
                    root,
                    radius: 1,
                    look =>
                        look.Wake(FxColor.Dust, 1.5f, spacing: 1.5f)
                            .Trail(FxColor.Fire, 1.4f, 0.14f)
                            .Glow(FxColor.Fire, 6)
                            .AsPicture("missile", 0.95f, SortingLayer.FX)
                );
                shot.bulletIsSet = shot.bulletExplode = true;
                (shot.destroyOnWall, shot.bulletRotatingSpeed) = (false, 900);
            }
        );

    public void Register(PoolCatalog pools)
    {
        pools.Object(PoolTags.BoomerangPooler, Boomerang);
        pools.Object(PoolTags.KnifePooler, Knife);
        pools.Object(PoolTags.JavelotPooler, Javelin);
        pools.Object(PoolTags.BusrtOrbPooler, BurstOrb);
        pools.Object(PoolTags.ThunderOrb, ThunderOrb);
        pools.Object(PoolTags.ShurikenPooler, Shuriken(scale: 0.4f));
        pools.Object(PoolTags.ShurikenGravityPooler, Shuriken(scale: 0.1f).With(Orbit));
        pools.Effect(EffectTags.MissileBarrageBullet, Rocket, prefill: 20);
        pools.Effect(EffectTags.E034Orb, StandingStorm);
        pools.Effect(EffectTags.ThunderOrbArc, ChipPools.Bolt(FxColor.Shock), prefill: 12);
        pools.Effect(EffectTags.KnifeThrowFx, fx => fx.Muzzle(FxColor.Frost));
        pools.Effect(EffectTags.KnifeHitFx, fx => fx.Impact(FxColor.Frost, 5).Sparks(FxColor.Bone, 6, 5));
        pools.Effect(EffectTags.JavelotHitWallFx, fx => fx.Impact(FxColor.Gold, 8).Debris(FxColor.Dust, 8));
        pools.Effect(EffectTags.JavelotVanishFx, fx => fx.Glint(FxColor.Gold, 7));
        pools.Effect(EffectTags.BoomerangVanishFx, fx => fx.Ring(FxColor.Friendly, 6).Glint(FxColor.Friendly, 5));
        pools.Effect(EffectTags.DeathOrbSpawn, fx => fx.Charge(FxColor.Cobalt, 14, 0.6f));
        pools.Effect(EffectTags.DeathOrbDeath, fx => fx.Explosion(FxColor.Cobalt, 16));
        pools.Effect(EffectTags.ThunderOrbDeathFx, fx => fx.Lightning(FxColor.Shock, 14).Ring(FxColor.Shock, 14));
    }

    private static Template Made(string name, Action<Entity> build) =>
        new Template(name, build).With(root => root.Add<SingleUse>());

    // The launch shrinks a shuriken to the given scale, so it is built that much larger.
    private static Template Shuriken(float scale) =>
        new(
            "Shuriken",
            root =>
            {
                AsShot(root, radius: 1.3f, look => Whirl(look, "shuriken", 0.8f)).bulletDestroyOnEnemy = true;
                root[ShotLayout.Trigger].LocalScale = new(1 / scale);
            }
        );

    // It leaves from the muzzle, but is carried farther out than that.
    private static void Orbit(Entity shuriken)
    {
        shuriken[ShotLayout.Trigger].LocalPosition = new Vector2(5.5f, 0) * shuriken[ShotLayout.Trigger].LocalScale;
        shuriken.Require<_Sc_pistolBullet>().bulletDestroyOnEnemy = false;
        shuriken.Add(new _Sc_rotateAround { isCT = true });
    }

    private static void Whirl(Entity look, string picture, float size) =>
        look.Trail(FxColor.Friendly, 1.2f, 0.12f)
            .AddChild("Picture")
            .Spinning(-1100)
            .AsPicture(picture, size, SortingLayer.FX);

    private static Entity AsStorm(Entity storm, float damage, float interval)
    {
        storm
            .Lightning(FxColor.Shock, 14, EffectRecipes.Forever)
            .Beacon(FxColor.Shock.Faded(0.45f), 2 * StormRadius, 1 / interval)
            .Glow(FxColor.Shock, 12)
            .AddChild("Core")
            .AsPicture("storm", 1.4f, SortingLayer.FX);
        storm.AsCircle(StormRadius);
        storm.Add(new _Sc_ThunderOrb { baseDamages = damage, lightningInterval = interval });
        return storm;
    }

    private static _Sc_pistolBullet AsShot(Entity root, float radius, Action<Entity>? look = null)
    {
        var shot = root.AsPlayerShot(radius);
        look?.Invoke(shot.OwnLook());
        shot.hasSpecialVisual = shot.canHitEnm = true;
        return shot;
    }
}
