using static Korvan.Content.AbilityParts;

namespace Korvan.Content;

/// <summary>Grenades, the bomb, mines, missile strikes and the missile battery.</summary>
public sealed class Explosives : IPoolTable
{
    /// <summary>How long a missile is shown falling, which its ability must match.</summary>
    public const float MeteorSeconds = 0.8f;

    public static Template Grenade => Thrown("grenade", size: 0.85f, FxColor.Friendly);

    /// <summary>The same throw in an enemy's hands: it stops at walls, and hurts only the player.</summary>
    public static Template EnemyGrenade =>
        Thrown("grenade-hostile", size: 0.7f, FxColor.Hostile)
            .With(root =>
            {
                var grenade = root.Require<_Sc_grenade>();
                (grenade.canDamagePlayerSource, grenade.canDamageEnmSource) = (true, false);
                grenade.grenadePoisonSkeleton =
                    grenade.grenadeStunSkeleton =
                    grenade.molotovSkeleton =
                        grenade.grenadeSkeleton;
                root[0].Require<_Sc_grenadeTrigger>().fromEnemy = true;
            });

    public static Template ThrownMine => Mine.With(root => root.Add<SingleUse>());

    /// <summary>A shell that falls on a marked spot.</summary>
    public static Template Meteor(Color color) =>
        new(
            "Missile strike",
            root =>
            {
                root.AddChild("Mark").Aura(color, 9);
                var shell = root.AddChild("Shell");
                shell.Trail(color, 1.6f, 0.25f).Glow(color, 7);
                shell.AddChild("Picture").AsPicture("missile", 1.2f, SortingLayer.FX).Entity.LocalAngle = -104;
                shell.LocalPosition = new(12, 48);
                root.Animated(
                    Controllers.Playing(new Clip().Eased(Ease.In).Position(shell, (0, 12, 48), (MeteorSeconds, 0, 1)))
                );
                root.Add(
                    new _Sc_missile
                    {
                        aoePrefab = Zones.Embers,
                        healPrefab = Zones.Dew,
                        canPushback = true,
                        pushbackForce = 10,
                    }
                );
            }
        );

    public static Template Battery =>
        new(
            "Missile battery",
            root =>
            {
                var tubes = root.AddChild("Tubes");
                List<Entity> mouths =
                [
                    tubes.AddChild("Tube", new(-1.2f, 3.5f)),
                    tubes.AddChild("Tube", new(1.2f, 3.5f)),
                ];
                mouths.ForEach(mouth => mouth.LocalAngle = 90);
                var visual = root.AddChild("Visual");
                var controller = Controllers
                    .FollowBools("Start", "Shoot", "Death")
                    .With("Start", "spawn")
                    .With("Shoot", "working")
                    .With("Death", "vanish");
                visual.AddChild("Figure").AsStanding(Device("battery"), controller);
                root.Shadow(7, Drop).Add<_Sc_abilityGetInfo>();
                root.Add<SetAside>();
                root.Add(
                    new _Sc_missileBarrage
                    {
                        spawnPoints = mouths,
                        _sc_missilesBarrageAnimations = visual.Add<_Sc_missileBarrageAnimations>(),
                        targetSprite = Passing(
                            "Target",
                            3.5f,
                            mark => mark.Aura(FxColor.Fire, 11, 3.5f).Ring(FxColor.Fire, 18)
                        ),
                        rotationRange = 55,
                        transformRange = 0.6f,
                        TourelleSpawnSound = Sounds.Deploy,
                        TargetSound = Sounds.BarrageCall,
                    }
                );
            }
        );

    private static Template Mine =>
        new(
            "Mine",
            root =>
            {
                root.AddChild("Trigger").AsCircle(2.6f).Entity.Add<_Sc_mineTrigger>();
                var visual = root.AddChild("Visual");
                visual.AsPicture("mine", 0.8f, SortingLayer.Background);
                visual
                    .Shadow(4.6f, 0.7f)
                    .Glow(FxColor.Friendly, 7, SortingLayer.Ground)
                    .Glint(FxColor.Friendly, 2.5f, EffectRecipes.Forever);
                root.Add(
                    new _Sc_mine
                    {
                        speed = 28,
                        raycastDist = 2,
                        minePunchScale = new(0.4f),
                        punchDuration = 0.25f,
                        punchVibra = 6,
                    }
                );
            }
        );

    private static Template Bomb =>
        new(
            "Bomb",
            root =>
            {
                var solid = root.AddChild("Solid");
                solid.Layer = Layers.LooseItem;
                solid.Add(new CircleCollider { Radius = 1.4f });
                var visual = root.AddChild("Visual");
                var look = Device("bomb")
                    .Clip(new RigClip("idle", Move.Still, 0.4f).Scale(RigClip.Whole, (0, 1), (0.3f, 1.12f), (1, 1)));
                visual.AsStanding(look, Controllers.FollowBools("start", "idle").With("start", "spawn"), 1.25f);
                visual.Add<_Sc_BombAnimState>();
                root.Shadow(5, Drop).Shifted(fuse => fuse.Flame(FxColor.Fire, 1.8f), offset: new(2, 2.6f));
                root.Beacon(FxColor.Fire.Faded(0.7f), 2 * Balance.Combat.FriendlyBlastRadius, 2.5f);
                root.AsCircle(2.6f, Tags.Bomb);
                root.Add(new Body { Mass = 1, Damping = 3.5f });
                root.Add(
                    new _Sc_Bomb
                    {
                        upDust = Dust(0, 0.8f),
                        downDust = Dust(0, -0.8f),
                        leftDust = Dust(-1.6f, 0),
                        rightDust = Dust(1.6f, 0),
                    }
                );

                Emitter Dust(float x, float y)
                {
                    var dust = root.AddChild("Dust", Floor + new Vector2(x, y))
                        .Wake(FxColor.Dust, 1.8f, spacing: 1.2f)[0]
                        .Require<Emitter>();
                    dust.PlayOnEnable = false;
                    return dust;
                }
            }
        );

    public void Register(PoolCatalog pools)
    {
        pools.Effect(EffectTags.GrenadeObj, Grenade);
        pools.Effect(EffectTags.MolotovObj, Grenade);
        pools.Effect(EffectTags.MiniGrenadeObj, Thrown("grenade", size: 0.52f, FxColor.Friendly), prefill: 16);
        pools.Effect(EffectTags.BombPrefab, Bomb);
        pools.Object(PoolTags.MineObj, Mine, limit: 40);
        pools.Effect(EffectTags.BombSpawn, fx => fx.Shifted(floor => floor.Dust(FxColor.Dust, 7), offset: Floor));
        pools.Effect(EffectTags.MolotovBreakFx, fx => fx.Impact(FxColor.Fire, 8).Debris(FxColor.Frost, 9));
    }

    private static RigData Still(string name) => new RigData(Sheet(name)).Clip("idle", Move.Still);

    private static Template Thrown(string look, float size, Color glow)
    {
        RigData plain = Still(look),
            poison = Still("grenade-venom"),
            stun = Still("grenade-flash"),
            flask = Still("flask");
        var bounce = Passing("Bounce", 0.5f, fx => fx.Sparks(FxColor.Gold, 5, 5));
        return new(
            "Grenade",
            root =>
            {
                root.AddChild("Trigger").AsCircle(1.3f).Entity.Add<_Sc_grenadeTrigger>();
                root.AddChild("Ground").Shadow(4.5f * size, 1.6f).Add<_Sc_forceRotation>();
                root.AddChild("Smoke");
                var visual = root.AddChild("Visual");
                visual.AddRig(plain, size);
                root.AddChild("Glow").Glow(glow, 8, SortingLayer.Background);
                root.Add(
                    new _Sc_grenade
                    {
                        grenadeSkeleton = plain,
                        grenadePoisonSkeleton = poison,
                        grenadeStunSkeleton = stun,
                        molotovSkeleton = flask,
                        speedCurve = Curve.Smooth((0, 1), (0.7f, 0.65f), (1.7f, 0)),
                        speedCurve2 = Curve.Smooth((0, 1), (1, 0)),
                        raycastDist = 1.6f,
                        bounceFeedback = bounce,
                        feedbackSpawnPoint = root[0],
                        _spawnTrail = root[2]
                            .Add(new _Sc_SpawnTrailFx { fxToSpawn = CombatEffects.FuseSmoke, spawnRate = 0.045f }),
                        exploCorronpueSound = Sounds.CorruptedBlast,
                        _rotateScript = visual.Add(
                            new _Sc_rotateinOneDirection
                            {
                                isRandom = true,
                                min = 500,
                                max = 800,
                                speedWithVelocity = true,
                                speedCurve = Curve.Linear((0, 1), (1, 0.99f), (2, 0.85f)),
                            }
                        ),
                    }
                );
            }
        );
    }
}
