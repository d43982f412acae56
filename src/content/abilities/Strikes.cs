/*
 * Builds the stalactites, the torpedo strikes and the pooled effects of the room-wide abilities,
 * and registers them under their tags. A rain is an area with spawn points and a glyph; the
 * falling stalactite and its splinters are pooled on their own. Rain and Torpedo are builders with
 * parameters, so that the ability and its variant for a passive or an enemy share one tree and
 * differ in size, colour, timing and a final adjustment. Beam does the same for the two strike
 * effects. GongWave is not registered here but handed to the shockwave launcher.
 */
using static Korvan.Content.AbilityParts;

namespace Korvan.Content;

/// <summary>What falls from above, and the effects of the abilities that reach a whole room at once.</summary>
public sealed class Strikes : IPoolTable
{
    /// <summary>
    /// Each width and warning time is used both by the strike and by the effect that announces it,
    /// so the sign shown matches the blow. The enemy's torpedo is narrower and gives 0.3 seconds
    /// more notice.
    /// </summary>
    private const float TorpedoWidth = 19;
    private const float EnemyTorpedoWidth = 13;
    private const float TorpedoWarning = 0.7f;
    private const float EnemyTorpedoWarning = 1;

    /// <summary>
    /// The echo starts 0.12 seconds late and runs for 0.6, so it ends at 0.72, well inside the 1.2
    /// that the whole effect gets.
    /// </summary>
    public static Template GongWave =>
        Passing(
            "Gong wave",
            1.2f,
            fx =>
                fx.Impact(FxColor.Gold, 14)
                    .Ring(FxColor.Gold, 110, 0.6f)
                    .Shifted(echo => echo.Ring(FxColor.Gold, 70, 0.6f), delay: 0.12f)
        );

    private static Template Stalactite =>
        new(
            "Stalactite",
            root =>
            {
                // Starts hidden, apart from the picture, so the moving spike does not carry the
                // hit circle with it.
                root.AddHidden("Hit").AsCircle(3.4f, Tags.Stalactite);
                var visual = root.AddChild("Visual", Floor);
                var spike = visual.AddChild("Spike");
                // Mirroring and size are drawn when the object is built, so a pooled stalactite
                // keeps its look from one use to the next. The clips move and tint the spike but
                // leave its scale alone, or this variety would be lost.
                spike.LocalScale = new Vector2(Rng.Visual.Value < 0.5f ? -1 : 1, 1) * Rng.Visual.Range(0.6f, 0.8f);
                var picture = spike.AsPicture("stalactite");
                // The fall drops the spike from 30 up to the floor in 0.15 seconds. It also sets
                // the colour back to white, since a reused stalactite ends its melt fully
                // transparent and would otherwise fall unseen.
                var controller = Controllers
                    .FollowInt("state", "fall", "stand", "melt")
                    .With(
                        "fall",
                        new Clip()
                            .Position(spike, (0, 0, 30), (0.15f, 0, 0))
                            .Tint(tint => picture.Color = tint, (0, Color.White))
                    )
                    .With("stand", new Clip().Position(spike, (0, 0, 0)))
                    .With(
                        "melt",
                        new Clip().Tint(
                            tint => picture.Color = tint,
                            (0, Color.White),
                            (0.4f, Color.White.WithAlpha(0))
                        )
                    );
                spike.Animated(controller);
                visual
                    .AddHidden("Chill")
                    .Shadow(4)
                    .Shifted(above => above.Glint(FxColor.Frost, 4, EffectRecipes.Forever), offset: new(0, 3));
                root.AddChild("Impact", Floor);
                root.Add(new _Sc_stalactiteStompAnimations { sizeMultiplicateur = 1.3f });
            }
        );

    private static Template Splinters =>
        new(
            "Splinters",
            root =>
            {
                // One gun fires three ways, so two back to back make a full star: 0, 60 and -60
                // from the first, 180, 240 and 120 from the second, which is one splinter in every
                // 60 degrees. At speed 50 for 0.45 seconds they fly about 22.5.
                foreach (float side in (float[])[0, 180])
                {
                    var gun = root.AddChild("Gun");
                    gun.Add(
                        new _Sc_LdoAllyShoot
                        {
                            spawnPoint = Point(0),
                            spawnPointUp = Point(60),
                            spawnPointDown = Point(-60),
                            bulletNumber = 3,
                            speed = 50,
                            lifetime = 0.45f,
                            sizeMultiplier = 1,
                            destroyOnEnemy = true,
                        }
                    );

                    Entity Point(float angle)
                    {
                        // The muzzles share the gun's origin and differ only in angle, and each
                        // belongs to the gun of its own turn of the loop.
                        var point = gun.AddChild("Muzzle");
                        point.LocalAngle = side + angle;
                        return point;
                    }
                }
                root.Add(new _Sc_macabreBomb { isStalactite = true });
            }
        );

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.StalactiteLaunchArea, Rain(ringPoints: 6, radius: 7.5f));
        pools.Effect(
            EffectTags.S038Stalactite,
            // Figures keep apart, so it reaches for the neighbours of the one that died.
            Rain(ringPoints: 6, radius: 9)
                .With(root =>
                {
                    // The component can be looked up because this step runs on the tree that Rain
                    // has built. Only this variant is changed; the rain above keeps its defaults.
                    var rain = root.Require<_Sc_stalactiteLaunchArea>();
                    (rain.fromPassive, rain.damage) = (true, 25);
                })
        );
        pools.Effect(EffectTags.StalactiteStompPref, Stalactite, prefill: 24);
        pools.Effect(EffectTags.StalactiteSpreadPref, Splinters);
        pools.Effect(EffectTags.StalactiteStompFx, fx => fx.Frost(FxColor.Frost, 9).Dust(FxColor.Frost, 7));

        pools.Effect(EffectTags.TorpedoObj, Torpedo(FxColor.Friendly, TorpedoWidth, TorpedoWarning));
        // Child 0 is the Strike, which carries the hit circle, so the enemy's version harms
        // through it. Torpedo must therefore go on adding the Strike first.
        pools.Effect(
            EffectTags.EnmtorpedoObj,
            Torpedo(FxColor.Hostile, EnemyTorpedoWidth, EnemyTorpedoWarning).With(root => root[0].Add<HurtsKorvan>())
        );
        pools.Effect(EffectTags.TorpedoStartUpFx, fx => fx.Charge(FxColor.Friendly, TorpedoWidth, TorpedoWarning));
        pools.Effect(EffectTags.EnmTorpedoStartUpFx, fx => fx.WarningZone(EnemyTorpedoWidth, EnemyTorpedoWarning));
        pools.Effect(EffectTags.TorpedoStrikeFx, fx => Beam(fx, FxColor.Friendly, TorpedoWidth));
        pools.Effect(EffectTags.EnmTorpedoStrikeFx, fx => Beam(fx, FxColor.Hostile, EnemyTorpedoWidth));

        pools.Effect(
            EffectTags.DetonateurStartFx,
            fx => fx.Ring(FxColor.Fire, 30, 0.5f).Shifted(late => late.Ring(FxColor.Fire, 60, 0.6f), delay: 0.2f)
        );
        pools.Effect(
            EffectTags.DetonateurEnmFx,
            fx => fx.Charge(FxColor.Fire, 14, 1.5f).Dome(FxColor.Fire, 10, 1.7f).Beacon(FxColor.Fire, 18, 4, 1.5f),
            prefill: 16
        );
        pools.Effect(EffectTags.DetonateurEnmHitFx, fx => fx.Explosion(FxColor.Fire, 14), prefill: 16);
        pools.Effect(
            EffectTags.EpidemiePlayerFx,
            fx => fx.Surge(FxColor.Poison, 60).Puff(FxColor.Poison, 14).Bubbles(FxColor.Poison, 16, 0.6f)
        );
        pools.Effect(
            EffectTags.EpidemieEnmFx,
            fx => fx.Bubbles(FxColor.Poison, 7, 0.8f).Shifted(late => late.Puff(FxColor.Poison, 9), delay: 0.8f),
            prefill: 16
        );
        pools.Effect(EffectTags.FoudreCtstartFx, fx => fx.Lightning(FxColor.Shock, 14, 0.5f).Pillar(FxColor.Shock, 5));
    }

    /// <summary>
    /// The parts scale with the strike: at a width of 19 the pillar and the scorch are 13.3 and the
    /// shockwave 22.8.
    /// </summary>
    private static Entity Beam(Entity fx, Color color, float width) =>
        fx.Pillar(color, width * 0.7f).Shockwave(color, width * 1.2f).Sparks(color, width, 12).Scorch(width * 0.7f, 2);

    private static Template Rain(int ringPoints, float radius) =>
        new(
            "Stalactite rain",
            root =>
            {
                var points = root.AddChild("Points");
                // Runs to ringPoints inclusive, as the first turn is the centre: a ring of 6 gives
                // 7 points. With none, only the centre is made and the division below is not
                // reached.
                for (int i = 0; i <= ringPoints; i++)
                {
                    // The float 360 keeps the division exact, where whole numbers would cut a
                    // seventh of a circle to 51 degrees. For 6 the points stand at 60, 120 and so
                    // on to 360, which is straight to the right.
                    var spot = i == 0 ? Vector2.Zero : Maths.Direction(360f * i / ringPoints) * radius;
                    points.AddChild("Point", spot).AsCircle(1).Entity.Add<_Sc_stalactiteSpawnPoint>();
                }
                var glyph = root.AddChild("Glyph");
                // Reaches 4 beyond the ring on each side: 23 across for a radius of 7.5, and 26
                // for 9. The controller sits on the parent glyph, but its clips act on this
                // circle.
                var circle = glyph.AddChild("Circle").Aura(FxColor.Frost, 2 * radius + 8);
                circle.Add<_Sc_forceRotation>();
                var controller = Controllers
                    .FollowInt("state", "shut", "open", "close")
                    .With("shut", circle.Still(0))
                    .With("open", Opening(circle))
                    .With("close", Closing(circle, 0.45f));
                glyph.Animated(controller);
                root.Add(
                    new _Sc_stalactiteLaunchArea
                    {
                        stalactiteGlyphOpen = Sounds.IceForm,
                        stalactiteGlyphClose = Sounds.Shatter,
                        stalactiteAllSound = Sounds.IceFall,
                        stalactiteSound = Sounds.IceImpact,
                    }
                );
            }
        );

    private static Template Torpedo(Color color, float width, float warning) =>
        new(
            "Torpedo strike",
            root =>
            {
                // Has to stay the first child, as the enemy's variant finds it by index. Its
                // circle is off at the start, so that nothing is hit during the warning; at a
                // width of 19 its radius is about 8.
                var strike = root.AddChild("Strike");
                // The circle is a little narrower than the glyph, which is flattened to lie on the floor.
                strike.AsCircle(width * 0.42f).Enabled = false;
                strike.Add<_Sc_PerpetuousHitBox>();
                strike.AddChild("Visual").Glow(color, width, SortingLayer.Ground);
                // An empty child between the strike and the glyph, which makes the glyph the
                // third; removing it would shift the glyph's index.
                root.AddChild("Spare");
                root.AddChild("Glyph").AsGlyph(color, width).Add<_Sc_droneShieldGlyphAnimations>();
                root.Add(
                    new _Sc_torpedo
                    {
                        startUpTime = warning,
                        growSpeed = 3,
                        sizeCurve = Swelling(),
                        originalSize = Vector2.One,
                        originalSizeGlyph = Vector2.One,
                    }
                );
            }
        );
}
