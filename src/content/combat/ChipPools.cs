using static Korvan.Content.Balance.Combat;

namespace Korvan.Content;

/// <summary>The pooled helpers of chips: lasers, chains, bolts, blades, rail marks, runes and traps.</summary>
public sealed class ChipPools : IPoolTable
{
    private static readonly Curve Opening = Curve.Smooth((0, 0), (0.6f, 1.2f), (1, 1));
    private static readonly Curve Closing = Curve.Linear((0, 1), (1, 0));

    /// <summary>A bolt of lightning between two things, for any pool that wants one.</summary>
    public static Template Bolt(Color color) =>
        new(
            "Bolt",
            root =>
                root.Add(
                    new _Sc_PassifE028EclairShape
                    {
                        lifeTime = 0.22f,
                        _lineRend = AddLine(root.AddChild("Glow"), new(LineLook.Glow(color.Faded(0.5f), 1)), 4),
                        _lineRend2 = AddLine(root.AddChild("Zigzag"), BeamLooks.Bolt(color), 3),
                        elcairSoundAsset = Sounds.Shock,
                    }
                )
        );

    private static Template Laser =>
        new(
            "Laser",
            root =>
                AsDamagingLine(root, 1.3f)
                    .Add(
                        new _Sc_LaserShape
                        {
                            looks = BeamLooks.Lasers,
                            lifeLaser = 0.24f,
                            fragModeEnabled = true,
                            originalWidth = 1.3f,
                            reduceThickNess = true,
                            reduceSpeed = 4.8f,
                            minDistFxNormal = 6,
                        }
                    )
        );

    private static Template Chain(float width) =>
        new(
            "Chain",
            root =>
                AsDamagingLine(root, width)
                    .Add(new _Sc_ChainShape { looks = BeamLooks.Chains, enmMaterial = BeamLooks.HostileChain })
        );

    private static Template Blade =>
        new(
            "Blade",
            root =>
            {
                var half = new Vector2(BladeLength / 2 / 1.2f, 0);
                var lines = root.AddChild("Lines");
                var edge = root.AddChild("Edge");
                edge.Layer = Layers.PlayerProj;
                edge.Add(
                    new EdgeCollider
                    {
                        Points = [-half, half],
                        Radius = 0.8f,
                        IsTrigger = true,
                        Enabled = false,
                    }
                );
                edge.Add(
                    new _Sc_ShurikenPuceTrigger
                    {
                        background = AddBladeLine(lines, LineLook.Plain),
                        eclairs = AddBladeLine(lines, LineLook.Plain),
                        core = AddBladeLine(lines, BeamLooks.BladeGleam),
                        glowLooks = BeamLooks.Blades,
                        lightningLooks = BeamLooks.BladeLightning,
                        laserOrigin = AddBladeEnd(root, -half),
                        laserTarget = AddBladeEnd(root, half),
                        growCurve = Opening,
                        growSpeed = 10,
                        shrinkCurve = Closing,
                        shrinkSpeed = 7,
                        startUpTime = 0.05f,
                        minDistFx = 3,
                    }
                );
                root.Add<_Sc_RotateParticles>();
            }
        );

    private static Template RailMark =>
        new(
            "Rail mark",
            root =>
            {
                (root.Tag, root.Layer) = (Tags.RailMark, Layers.RailMark);
                root.Add(new CircleCollider { Radius = 0.5f, IsTrigger = true });
                var sign = AddPicture(root, "fx/rail-mark", SortingLayer.FX).Glow(FxColor.Friendly, 8);
                var controller = Controllers
                    .FollowBools("Start", "Idle", "Death")
                    .With("Start", sign.Pop(from: 0).Angle(sign, (0, -90), (0.25f, 0)))
                    .With("Idle", new Clip(0.6f, loop: true).Scale(sign, (0, 1), (0.3f, 0.85f), (0.6f, 1)))
                    .With("Death", new Clip().Scale(sign, (0, 1.5f), (0.2f, 0)));
                sign.Animated(controller);
                root.Add<_Sc_RailMarkAnimState>();
            }
        );

    private static Template Rune =>
        new(
            "Rune",
            root =>
            {
                var visuals = root.AddChild("Visuals");
                var crack = AddCrack(visuals);
                var sword = AddPicture(visuals, "fx/rune-sword", SortingLayer.FX);
                // Many enemies wait for a sword at once, so its sign stays at their feet.
                var circle = visuals
                    .AddChild("Circle", new(0, -RuneRadius))
                    .Behind(sign => sign.Aura(FxColor.Friendly.Faded(0.7f), 1.6f * RuneRadius));
                root.AddChild("Strike").AsArea(RuneRadius).Add<_Sc_RuneCollider>().Entity.Active = false;
                root.AddChild("Waiting");
                var plunge = Controllers
                    .FollowBools("start", "idle", "close")
                    .With(
                        "start",
                        new Clip()
                            .Position(sword, (0, 0, 12), (0.06f, 0, -1), (0.2f, 0, 0))
                            .Scale(sword, (0, 1), (0.2f, 1))
                    )
                    .With("idle", new Clip())
                    .With("close", new Clip().Scale(sword, (0, 1), (0.1f, 1.1f), (0.3f, 0)));
                plunge.State("start").OnEnter(_ => crack.launchIntensityAnimation());
                plunge.State("close").OnEnter(_ => crack.setscaleZero());
                root.Add(
                    new _Sc_SwordRuneAnimState
                    {
                        runeAnimator = circle.Add<Animator>(),
                        swordAnimator = sword.Animated(plunge),
                        shrinkCurve = Curve.Linear((0, 1), (_Sc_SwordRuneAnimState.CloseTime, 0)),
                    }
                );
                circle.Active = sword.Active = false;
                root.Add<_Sc_RunePrefab>();
            }
        );

    private static Template Trap =>
        new(
            "Trap",
            root =>
            {
                AddPicture(root, "fx/trap", SortingLayer.FX);
                root.Add<_Sc_EnnemyTraped>();
            }
        );

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.LaserLink, Laser, prefill: 60);
        pools.Effect(EffectTags.ChainLink, Chain(1.3f), prefill: 80);
        pools.Effect(EffectTags.EnmChainLink, Chain(0.9f), prefill: 40);
        pools.Effect(EffectTags.E028Fx, Bolt(FxColor.Shock), prefill: 12);
        pools.Effect(EffectTags.Shuriken, Blade, prefill: 48);
        pools.Effect(EffectTags.RailMark, RailMark, prefill: 32);
        pools.Effect(EffectTags.RunePucePrefab, Rune, prefill: 12);
        pools.Effect(EffectTags.TrapExplosion, Trap, prefill: 40);
    }

    private static LineRenderer AddLine(Entity entity, LineLook look, float width) =>
        entity.Add(
            new LineRenderer
            {
                Look = look,
                Width = width,
                SortingLayer = SortingLayer.Background,
            }
        );

    /// <summary>A blade is longer than the way from its shot to the wall, so it is cut there.</summary>
    private static LineRenderer AddBladeLine(Entity blade, LineLook look)
    {
        var line = AddLine(blade, look, 0);
        line.SortingOrder = WarningClip.BladeOrder;
        return line;
    }

    private static Entity AddPicture(Entity parent, string picture, SortingLayer layer) =>
        parent
            .AddChild("Picture")
            .Add(new SpriteRenderer { Sprite = Art.Sprite(picture), SortingLayer = layer })
            .Entity;

    /// <summary>The floor that breaks open around a rune's sword.</summary>
    private static _Sc_ScalingCurve AddCrack(Entity parent)
    {
        var picture = AddPicture(parent, "fx/crater", SortingLayer.Ground);
        picture.LocalScale = Vector2.Zero;
        return picture.Add(
            new _Sc_ScalingCurve
            {
                targetTable = [new(picture, new(0.6f))],
                scaleCurve = Opening,
                speed = 7,
            }
        );
    }

    private static Entity AsDamagingLine(Entity root, float width)
    {
        root.Layer = Layers.Area;
        root.AddChild("End");
        root.Add(new EdgeCollider { Radius = width / 2, IsTrigger = true });
        return AddLine(root, LineLook.Plain, width).Entity;
    }

    private static Entity AddBladeEnd(Entity blade, Vector2 place)
    {
        var end = blade.AddChild("End", place);
        var sets = end.AddChild("Sparks");
        foreach (var color in (ReadOnlySpan<Color>)[FxColor.Friendly, FxColor.Poison, FxColor.Shock])
        {
            var trail = sets.AddChild("Set").Trail(color.Faded(0.4f), 0.7f, 0.08f, core: 0).GetInChildren<Trail>()!;
            (trail.SortingLayer, trail.SortingOrder) = (SortingLayer.Background, WarningClip.BladeOrder);
        }
        return end;
    }
}
