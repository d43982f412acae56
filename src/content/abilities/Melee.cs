/*
 * Builds the close-range weapons as object trees with pictures, hit areas and clips, and registers
 * them and their effects under the tags by which the pools know them. A template only sets up the
 * tree; the script component that it adds drives the weapon, and is handed the points, sounds and
 * timings that it needs. Register ties the weapons to their effects, and sizes shared between a
 * hit area and its picture are derived there from one constant. AsDashBox stands apart: it fills
 * an entity that the pilot already owns, and goes through no pool.
 */
using static Korvan.Content.AbilityParts;

namespace Korvan.Content;

/// <summary>The hammer, the katana, the bolas, the scythe and the hit box of the tactical dash.</summary>
public sealed class Melee : IPoolTable
{
    /// <summary>
    /// Radius of the hammer's hit circle. The wind-up aura is drawn at twice this, 22 across, and
    /// the shockwave at 2.4 times it, 26.4 across, so changing it keeps warning, hit and blast in
    /// step.
    /// </summary>
    private const float StompRadius = 11;

    private static Template Hammer =>
        new(
            "Hammer",
            root =>
            {
                var holder = root.AddChild("Holder");
                // This component overwrites the holder's position and scale on late frames, so the
                // clips below must move the inner hammer and not the holder. With the spot to the
                // left of the pilot, the grip becomes (10.5, 2) and the picture is mirrored.
                holder.Add(new HeldTowardsPilot { Grip = new(-10.5f, 2) });
                var hammer = holder.AddChild("Hammer");
                hammer.AsPicture("hammer", layer: SortingLayer.FX);
                // Keys pair a time with a value. The rise ends at 95 degrees, where the fall
                // begins; that draws back to 120, comes down to 0 at 0.38 seconds and rebounds to
                // 5 before it settles. Changing the last angle of the one without the first of the
                // other would make the hammer jump.
                var controller = Controllers
                    .FollowInt("state", "rise", "fall", "rest", "fade")
                    .With(
                        "rise",
                        new Clip()
                            .Eased(Ease.OutBack)
                            .Scale(hammer, (0, 0.1f), (0.35f, 1))
                            .Angle(hammer, (0, 30), (0.85f, 95))
                    )
                    .With("fall", new Clip().Angle(hammer, (0, 95), (0.28f, 120), (0.38f, 0), (0.46f, 5), (0.54f, 0)))
                    .With("rest", Closing(hammer, 0.6f))
                    .With("fade", hammer.Still(0));
                root.Add<_Sc_forceRotation>();
                root.Add(new _Sc_hammerAnimations { myAnimator = hammer.Animated(controller) });
            }
        );

    private static Template Stomp =>
        new("Stomp", root => root.AddChild("Area").AsCircle(StompRadius, Tags.Hammer).Entity.Add<_Sc_hammerColl>());

    private static Template Katana =>
        new(
            "Katana",
            root =>
            {
                var edge = root.AddChild("Edge");
                // The offset is half the length, so the box reaches from the root to 14 ahead and
                // 7.5 to either side. It starts disabled, so that it touches nothing until it is
                // switched on.
                edge.AsArea(
                    new BoxCollider
                    {
                        Size = new(14, 15),
                        Offset = new(7, 0),
                        Enabled = false,
                    },
                    Tags.Katana
                );
                edge.Add(
                    new _Sc_katana
                    {
                        slashInterval = 0.13f,
                        fxSpawnpoint1 = Cut(18),
                        fxSpawnpoint2 = Cut(-18),
                        fxSpawnpoint3 = Cut(0),
                        slashSoundAsset = Sounds.Slash,
                    }
                );
                var blade = root.AddChild("Blade");
                blade.AsPicture("katana", layer: SortingLayer.FX);
                // One loop of 0.26 seconds holds two strokes, there and back, of 0.13 each, which
                // is the slash interval above; change both together or the blade drifts out of
                // step with its cuts. The first and last keys are equal, so the loop has no jump.
                var swings = new Clip(0.26f, loop: true).Angle(
                    blade,
                    (0, 70),
                    (0.07f, -70),
                    (0.13f, -75),
                    (0.2f, 65),
                    (0.26f, 70)
                );
                blade.Animated(Controllers.Playing(swings));

                Entity Cut(float angle)
                {
                    // Each cut lies 6 from the edge's origin and faces outwards: 18 degrees gives
                    // about (5.7, 1.9), turned by the same 18.
                    var point = edge.AddChild("Cut", Maths.Direction(angle) * 6);
                    point.LocalAngle = angle;
                    return point;
                }
            }
        );

    private static Template Bolas =>
        new(
            "Bolas",
            root =>
            {
                var hub = root.AddChild("Hub").Spinning(-600);
                hub.AsPicture("bolas-hub", layer: SortingLayer.FX);
                // The arms hang from the root and not from the hub, so the hub's own spin does not
                // turn them, and they start hidden.
                var arms = root.AddHidden("Arms");
                var swing = arms.AddChild("Picture");
                swing.AsPicture("bolas-arms", layer: SortingLayer.FX);
                foreach (int side in (int[])[-1, 1])
                    swing.AddChild("Weight", new(side * 8, 0)).Trail(FxColor.Friendly, 2, 0.14f);
                // The sweep is a sibling of the picture, so the opening and closing clips, which
                // act on the picture, leave its box alone. At 19 long it reaches 9.5 to each side,
                // just past the weights at 8.
                arms.AddChild("Sweep").AsArea(new BoxCollider { Size = new(19, 2) }).Entity.Add<_Sc_bolasCollider>();
                var controller = Controllers
                    .FollowBools("idleOff", "open", "loop", "close")
                    .With("idleOff", swing.Still(0.2f))
                    .With("open", Opening(swing))
                    .With("loop", swing.Still())
                    .With("close", Closing(swing, 0.23f));
                hub.Animated(controller);
                hub.Add<_Sc_bolasAnimState>();
                root.Shadow(4, Drop).AsCircle(1.2f);
                root.Add(new _Sc_Bolas { deployFxSpawnpoint = root });
            }
        );

    private static Template Scythe =>
        new(
            "Scythe",
            root =>
            {
                root.AddHidden("Blade").AsPicture("scythe", layer: SortingLayer.FX);
                root.AddHidden("Sweep", new(11, 0)).Trail(FxColor.Friendly, 4, 0.16f);
                // Covers from 0.5 to 13.5 ahead of the root and from 2 below to 4 above it, and is
                // off until enabled.
                root.AsArea(
                    new BoxCollider
                    {
                        Size = new(13, 6),
                        Offset = new(7, 1),
                        Enabled = false,
                    }
                );
                root.Add(
                    new _Sc_Scythe
                    {
                        // If every hit kept it spinning, one use would grind down a boss.
                        spinOnKill = true,
                        startUp = 0.5f,
                        vanishTime = 0.2f,
                        fxSpawnPoint = root.AddChild("Middle"),
                        scytheLaunchSound = Sounds.BladeSummon,
                        scytheSound = Sounds.Scythe,
                    }
                );
            }
        );

    private static Template Claws =>
        new(
            "Scythe claws",
            root =>
            {
                root.Add(
                    new _Sc_ScytheClawFx
                    {
                        minClawSize = 0.8f,
                        maxClawSize = 1.3f,
                        upClawsBlack = Claw(1, FxColor.Ink, 8),
                        midClawsBlack = Claw(0, FxColor.Ink, 8),
                        downClawsBlack = Claw(-1, FxColor.Ink, 8),
                        upClawsBlue = Claw(1, FxColor.Friendly, 7),
                        midClawsBlue = Claw(0, FxColor.Friendly, 7),
                        downClawsBlue = Claw(-1, FxColor.Friendly, 7),
                        upFlash = Claw(1, Color.White, 3),
                        midFlash = Claw(0, Color.White, 3),
                        downFlash = Claw(-1, Color.White, 3),
                    }
                );
                root.Add<_Sc_ParticleManager>();

                Entity Claw(int row, Color color, float size)
                {
                    // Emit hands back the root, so the emitter that it has just appended is taken
                    // as the last child. This holds only while Emit adds its child at the end. The
                    // rows then lie at 1.4, 0 and -1.4, with ink at size 8 behind colour at 7,
                    // which leaves a dark rim.
                    var claw = root.Emit(
                        "streak",
                        color,
                        new()
                        {
                            Burst = 1,
                            Lifetime = 0.2f,
                            Size = size,
                            Facing = ParticleFacing.Emitter,
                        }
                    ).Children[^1];
                    claw.LocalPosition = new(0, row * 1.4f);
                    return claw;
                }
            }
        );

    public static Entity AsDashBox(Entity box)
    {
        box.AsCircle(4.5f);
        box.Trail(FxColor.Fire, 3.5f, 0.25f).Wake(FxColor.Gold, 1.4f, "spark", spacing: 1.2f);
        // The eight anchors stand one unit from the centre, 45 degrees apart, counted
        // anticlockwise from the right, so UpRight is at about (0.7, 0.7). An angle put in the
        // wrong slot would send that ray the wrong way.
        box.Add(
            new _Sc_TacticalDash
            {
                raySpawnPointRight = Anchor(0),
                raySpawnPointUpRight = Anchor(45),
                raySpawnPointUp = Anchor(90),
                raySpawnPointUpLeft = Anchor(135),
                raySpawnPointLeft = Anchor(180),
                raySpawnPointDownLeft = Anchor(225),
                raySpawnPointDown = Anchor(270),
                raySpawnPointDownRight = Anchor(315),
                distance = 1,
                distance2 = 2,
                ldLayer = Masks.Obstacles,
                TrapXOffset = 1,
                TrapYOffset = 1.5f,
            }
        );
        return box;

        Entity Anchor(float angle) => box.AddChild("Anchor", Maths.Direction(angle));
    }

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.MarteauObj, Hammer);
        pools.Effect(EffectTags.MarteauAoe, Stomp);
        // The aura takes its length from the launcher's own wind-up constant, so the warning
        // follows when that time is tuned.
        pools.Effect(
            EffectTags.MarteauStartFx,
            fx => fx.Aura(FxColor.Gold, 2 * StompRadius, _Sc_hammerLaunch.WindUpSeconds).Add<_Sc_forceRotation>()
        );
        pools.Effect(
            EffectTags.MarteauStompFx,
            fx =>
                fx.Shockwave(FxColor.Gold, 2.4f * StompRadius)
                    .Impact(FxColor.Gold, 14)
                    .Dust(FxColor.Dust, 18, 10)
                    .Debris(FxColor.Dust, 18)
                    .Scorch(13, 2)
        );
        pools.Effect(EffectTags.KatanaPrefab, Katana);
        pools.Effect(EffectTags.KatanaSlashFx, fx => fx.Slash(FxColor.Friendly, 17));
        pools.Effect(EffectTags.KatanaSlashFx2, fx => fx.Slash(FxColor.Frost, 17));
        pools.Effect(EffectTags.KatanaSlashFx3, fx => fx.Slash(FxColor.Gold, 20).Sparks(FxColor.Gold, 14, 8, 70));
        pools.Effect(EffectTags.BolasPrefab, Bolas);
        pools.Effect(EffectTags.BolasDeployFx, fx => fx.Ring(FxColor.Friendly, 20).Sparks(FxColor.Gold));
        pools.Effect(EffectTags.ScythePrefab, Scythe);
        pools.Effect(EffectTags.ScytheSpinUp, Claws);
        pools.Effect(EffectTags.ScytheSpawnFx, fx => fx.Charge(FxColor.Friendly, 20, 0.3f));
        pools.Effect(EffectTags.ScytheVanishFx, fx => fx.Sparks(FxColor.Friendly, 22, 14).Glint(FxColor.Friendly, 14));
    }
}
