using static Korvan.Content.Balance.Enemies;

namespace Korvan.Content;

/// <summary>The weapons that Vored summons. Most have a second form for when he is unbound.</summary>
internal static class VoredWeapons
{
    public const float EspadonWarning = 1.2f;
    public const float EspadonSeconds = 2.4f;

    private const float EspadonReach = 27;
    private const float FallHeight = 46;
    private const float FistGap = 6;

    public static Template Espadon(bool unbound) =>
        new(
            "Espadon",
            root =>
            {
                var blades = AddEspadonBlades(root, unbound);
                const float Length = EspadonReach - 1.5f;
                root.Ensure(VoredLayout.Espadon.Edge, "Edge")
                    .Off()
                    .AsEdge(
                        new BoxCollider
                        {
                            Size = new(unbound ? 2 * Length : Length, 3),
                            Offset = new(unbound ? 0 : Length / 2, 0),
                        }
                    );

                AnimateEspadon(root, blades);
                if (unbound)
                    root.AddLooseGun(
                        new(2, 180, SlowShotSpeed)
                        {
                            Bursts = 13,
                            BurstDelay = 0.17f,
                            Turn = 90,
                            Sound = Sounds.EnemyRapidShot,
                        },
                        root[VoredLayout.Espadon.Pivot],
                        EspadonReach
                    );
                root.Add(
                    new _Sc_VoredEspadon
                    {
                        speedCurve = Curve.Smooth(
                            (0, 120),
                            (0.6f, unbound ? 330 : 520),
                            (1.8f, unbound ? 330 : 520),
                            (EspadonSeconds, 40)
                        ),
                        speedOnCurve = 1,
                        startUpRotation = EspadonWarning,
                        rotationTime = EspadonSeconds,
                        recoverTime = 0.55f,
                        isInactive = !unbound,
                        roundShakeDuration = EspadonSeconds,
                        roundShakeStrenght = 0.4f,
                        roundShakeVibrato = 30,
                        roundShakeRandom = 90,
                        stopShakeDuration = 0.2f,
                        stopShakeStrenght = 1,
                        stopShakeVibrato = 20,
                        stopShakeRandom = 90,
                        spawnSound = Sounds.BladeSummon,
                        attkSound = Sounds.HeavySlash,
                    }
                );
            }
        );

    public static Template Sword(bool unbound) =>
        new(
            "Sword",
            root =>
            {
                float size = unbound ? 18 : 15;
                root.Ensure(VoredLayout.Sword.Flash, "Flash").Off().Glow(FxColor.Hostile, 2 * size);
                root.Ensure(VoredLayout.Sword.Edge, "Edge").Off().AsEdge(Ground(size));
                root.AddLooseGun(
                    new(unbound ? 5 : 3, 17, RegularShotSpeed) { Bursts = 3, BurstDelay = 0.3f },
                    root.Ensure(VoredLayout.Sword.GunPivot, "Gun"),
                    3
                );
                AddFalling(
                    root,
                    AsFigure(root.Ensure(VoredLayout.Sword.Skeleton, "Sword"), Sheet("sword", unbound), 0.8f, unbound)
                );
                AddSigns(root, size, 1, unbound, Vector2.Zero);
                root.Add(new _Sc_VoredSword { phase2 = unbound, attkSound = Sounds.BladeStrike });
            }
        );

    public static Template Hammer(bool unbound) =>
        new(
            "Hammer",
            root =>
            {
                const float FollowSeconds = 1.3f;
                const float Size = 17;
                Vector2 right = new(FistGap, 0);
                root.Ensure(VoredLayout.Hammer.LeftImpact, "Left impact").LocalPosition = -right;
                root.Ensure(VoredLayout.Hammer.RightImpact, "Right impact").LocalPosition = right;
                root.Ensure(VoredLayout.Hammer.Edge, "Edge").Off().AsEdge(Ground(Size, unbound ? 2 * FistGap : 0));
                AddFalling(
                    root,
                    AsFigure(
                        root.Ensure(VoredLayout.Hammer.Skeleton, "Hammer"),
                        unbound ? "weapons/vored-fists" : "weapons/vored-hammer",
                        unbound ? 1 : 0.9f,
                        unbound
                    )
                );
                root.Ensure(VoredLayout.Hammer.LeftVanishPoint, "Left vanish point").LocalPosition = -right;
                root.Ensure(VoredLayout.Hammer.RightVanishPoint, "Right vanish point").LocalPosition = right;
                AddSigns(root, Size, FollowSeconds, unbound, unbound ? [-right, right] : [Vector2.Zero]);
                AddRing(root, unbound ? 3 : 2);
                root.Add(
                    new _Sc_VoredHammer
                    {
                        phase2 = unbound,
                        startUp = FollowSeconds,
                        delayProj = 0.6f,
                        recovery = 0.8f,
                        speed = unbound ? 19 : 21,
                        attkSound = unbound ? Sounds.HammerSwing : Sounds.BossSlam,
                    }
                );
            }
        );

    public static Template FallenWeapon =>
        new(
            "Fallen weapon",
            root =>
            {
                const float Size = 11;
                const float Warning = 1.6f;
                root.Ensure(VoredLayout.FallenWeapon.Marker, "Marker").Rise(FxColor.Fire, Size * 0.7f, Warning, "mote");
                var edge = root.Ensure(VoredLayout.FallenWeapon.Edge, "Edge");
                edge.AsEdge(new CircleCollider { Radius = 3.2f }).canDealDamages = false;
                edge.AddChild("Damage numbers", new Vector2(0, 8)).AsDamageNumbers();

                string[] looks = ["axe", "lance", "sword"];
                var figures = looks
                    .Select(
                        (look, type) =>
                            AsFigure(
                                root.Ensure(new(_Sc_dharuWeaponChuteAnimState.FirstSkeletonChild + type), look),
                                Sheet(look, unbound: false),
                                0.62f,
                                unbound: false,
                                _Sc_dharuWeaponChuteAnimState.SkeletonScales[type]
                            )
                    )
                    .ToList();
                AddFalling(root, figures[0]);
                AddSigns(root, Size, Warning, unbound: false, Vector2.Zero);
                AddRing(root, 1);
                root.Add(
                    new _Sc_VoredFallenWeapon
                    {
                        startUp = Warning,
                        lifeTime = 3.2f,
                        spawnSound = Sounds.BladeSummon,
                        attkSound = Sounds.BladeStrike,
                    }
                );
            }
        );

    private static Entity AddEspadonBlades(Entity root, bool unbound)
    {
        var arm = root.Ensure(VoredLayout.Espadon.Pivot, "Pivot").AddChild("Arm");
        var blades = arm.AddChild("Blades");
        var picture = Art.Sprite(Sheet("espadon", unbound));
        foreach (float angle in unbound ? (float[])[0, 180] : [0])
        {
            var blade = blades.AddChild("Blade");
            (blade.LocalAngle, blade.LocalScale) = (angle, new(EspadonReach / picture.Bounds.Max.X));
            blade.Add(new WhirledBlade(blade.Add(new SpriteRenderer { Sprite = picture })));
            EnemyBody
                .AddSpoke(blades, angle, EspadonReach - 4)
                .Behind(wind => wind.Trail(unbound ? FxColor.Hostile : FxColor.Fire, 5, 0.22f));
        }
        return blades;
    }

    /// <summary>The blades grow and draw back over a warning on the ground, whirl, and shrink away.</summary>
    private static void AnimateEspadon(Entity root, Entity blades)
    {
        var animated = root.Ensure(VoredLayout.Espadon.Skeleton, "Animation");
        root.Ensure(VoredLayout.Espadon.VanishPoint, "Vanish point");
        var whirl = root.AddChild("Warning")
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite("fx/vored-whirl"),
                    Size = new(2.07f * EspadonReach),
                    SortingLayer = SortingLayer.Ground,
                    SortingOrder = WarningClip.WarningOrder,
                }
            );
        var driver = root.Add<_Sc_dharuMainRotation>();
        Clip Warning(float from, float to) => whirl.Opacity((0, from), (0.25f, to));
        animated.Animated(
            Controllers
                .FollowBools([.. driver.Parameters])
                .With(
                    driver.Parameters[0],
                    Warning(0, 1)
                        .Eased(Ease.OutBack)
                        .Scale(blades, (0, 0.2f), (0.4f, 1))
                        .Angle(blades, (0, 0), (EspadonWarning, -25))
                )
                .With(driver.Parameters[1], Warning(1, 0.4f).Angle(blades, (0, -25), (0.06f, 0)))
                .With(driver.Parameters[2], Warning(0.4f, 0).Scale(blades, (0, 1), (0.25f, 0.2f)))
        );
    }

    private static string Sheet(string weapon, bool unbound) => $"weapons/vored-{weapon}{(unbound ? "-unbound" : "")}";

    // Short of the mark by about the pilot's own radius, so that standing outside it is safe.
    private static CapsuleCollider Ground(float size, float widened = 0) =>
        new() { Size = new Vector2(size + widened, size * 0.72f) - new Vector2(2.5f) };

    /// <summary>Guns that fire an even ring between them, of five shots each.</summary>
    private static void AddRing(Entity weapon, int guns)
    {
        foreach (var ring in Volley.Rings(guns, SlowShotSpeed, turn: 18))
            weapon.AddLooseGun(ring, reach: 3);
    }

    private static void AddFalling(Entity weapon, Entity figure) =>
        weapon.Add(
            new _Sc_dharuWeaponChuteAnimState
            {
                skeletonChild = figure,
                punch = new(0.5f),
                shakeStrenght = 0.3f,
            }
        );

    private static Entity AsFigure(Entity figure, string sheet, float size, bool unbound, float scale = 1)
    {
        const string Whole = RigClip.Whole;
        var clips = new RigData(sheet, Motion.Grounded)
            .Clip(
                new RigClip("chute", Move.Still, Fall(unbound)) { Loop = false, Ease = Ease.In }
                    .Shift(Whole, (0, 0, FallHeight), (1, 0, 0))
                    .Fade(Whole, (0, 0), (0.3f, 1))
            )
            .Clip(
                RigClip
                    .Keyed("idle", 0.4f)
                    .Scale(Whole, (0, 1.15f, 0.82f), (0.4f, 1, 1))
                    .Turn(Whole, (0, 0), (0.2f, 4), (0.5f, -3), (0.75f, 1), (1, 0))
            )
            .Clip(
                RigClip
                    .Keyed("fade", FallingWeapon.FadeSeconds)
                    .Fade(Whole, (0, 1), (1, 0))
                    .Scale(Whole, (0, 1, 1), (1, 0.5f, 1.25f))
            );
        figure.LocalScale = new(scale);
        Animate(figure, clips, size / scale, "chute", "idle", "fade").Require<Animator>().Controller!.Ignoring("anim");
        return figure;
    }

    private static void AddSigns(Entity weapon, float size, float seconds, bool unbound, params Vector2[] places)
    {
        const string Picture = "fx/vored-sign";
        const float PictureWidth = 12;
        var clips = new RigData(Picture, Motion.Grounded).Clip(
            new RigClip("start", Move.Still, seconds + Fall(unbound)) { Loop = false, Ease = Ease.Linear }.Scale(
                "fill",
                (0, 0),
                (1, 1)
            )
        );
        var signs = Array.ConvertAll(
            places,
            place => Animate(weapon.AddChild("Sign", place), clips, size / PictureWidth, "start")
        );
        foreach (var sign in signs)
        {
            var picture = sign.Require<Rig>().Renderer;
            (picture.SortingLayer, picture.SortingOrder) = (SortingLayer.Ground, WarningClip.WarningOrder);
            sign.Require<Animator>().Controller!.Ignoring("idle", "death");
        }
        weapon.Add(
            new _Sc_dharuWeaponSignAnimState
            {
                skeletonChild = signs[0],
                skeletonChild2 = signs.ElementAtOrDefault(1),
                phase2 = signs.Length > 1,
            }
        );
    }

    private static Entity Animate(Entity figure, RigData clips, float size, params string[] states)
    {
        figure.AddRig(clips, size).StartClip = states[0];
        figure.Animated(Controllers.FollowBools(states));
        figure.ShowSkeleton(false);
        return figure;
    }

    private static float Fall(bool unbound) =>
        unbound ? FallingWeapon.SecondPhaseFallSeconds : FallingWeapon.FallSeconds;
}
