/*
 * Registers the pools for Dedavu's orbs, blast and effects, each with a builder that assembles its
 * entity. The builders only wire up colliders, guns, pictures and timings; the components they add
 * run the behaviour later. Several timings are tied to one another and to DedavuFight, so
 * constants are shared wherever a picture and a hit must coincide.
 */
namespace Korvan.Content;

/// <summary>Dedavu's orbs, blast and effects.</summary>
public sealed class DedavuPools : IPoolTable
{
    /// <summary>For how long the ground of his blast is marked.</summary>
    public const float BlastWarning = 1.4f;

    /// <summary>
    /// Joins the effect registered below to burstFx in BuildBlast, which finds it by this name.
    /// </summary>
    private const string BlastBurst = "dedavuExploBurst";
    private const float BlastSize = 46;
    /// <summary>
    /// Both the surge effect and the lava orb's buildUpTime use this, so that the pillar of fire
    /// rises just as the build-up ends.
    /// </summary>
    private const float SurgeSeconds = 1;
    /// <summary>
    /// The orb's root floats this far above the floor, so the picture and the surge are shifted
    /// down by it to meet the ground.
    /// </summary>
    private const float OrbHeight = 3.5f;

    public void Register(PoolCatalog pools)
    {
        // An enraged FragOrbs throws five orbs at once, more than the two that are prefilled, so
        // the pool has to grow during that attack.
        pools.Object(PoolTags.DedavuFragOrbPooler, new("Frag orb", BuildFragOrb), prefill: 2, limit: 20);
        pools.Object(PoolTags.DedavuLaserOrbPooler, new("Laser orb", BuildLaserOrb), prefill: 2, limit: 10);
        pools.Effect(EffectTags.DedavuLaserOrb, new Template("Orb's lasers", BuildLasers));
        pools.Effect(EffectTags.DedavuOrbLava, new Template("Lava orb", BuildLavaOrb));
        pools.Effect(EffectTags.DedavuExplo, new Template("Blast", BuildBlast));

        pools.Effect(
            BlastBurst,
            fx => fx.DarkBlast(BlastSize).Ring(FxColor.Hostile, BlastSize).Scorch(BlastSize * 0.7f)
        );
        // The well lasts 1.4 s and the motes rise for the first second. The inner Shifted holds
        // back the pillar and sparks until that second is over, and the outer one only lowers the
        // whole effect.
        pools.Effect(
            EffectTags.DedavuLavaSurge,
            fx =>
                fx.Shifted(
                    floor =>
                        floor
                            .LavaWell(12, SurgeSeconds + 0.4f)
                            .Rise(FxColor.Fire, 7, SurgeSeconds, "mote")
                            .Shifted(late => late.Pillar(FxColor.Fire, 7).Sparks(FxColor.Fire, 14), SurgeSeconds),
                    offset: new(0, -OrbHeight)
                )
        );
        pools.Effect(EffectTags.DedavuLavaPlunge, fx => fx.Puff(FxColor.Smoke, 9).Sparks(FxColor.Fire));
        pools.Effect(EffectTags.DedavuDeathHitFx, fx => fx.Explosion(FxColor.Fire, 14).Debris(FxColor.Bone, 16));
        pools.Effect(EffectTags.DedavuDeathOverAllFx, AsLastLight);
    }

    // It carries a whole attack, which one switch of bodies should not wipe away.
    private static void BuildLaserOrb(Entity root)
    {
        var orb = root.AsEnemyShot(radius: 2.2f);
        // The chained assignment puts true into both flags: one on the shot, the other on the
        // trigger of its hull.
        orb.isDedavulaserorb = orb.Hull().Require<_Sc_bulletTriggerEnemy>().immuneToBurst = true;
    }

    private static void BuildFragOrb(Entity root)
    {
        const float Radius = 2.6f;
        root.AsBossShot("shots/frag-orb", Radius, spin: 90).isDedavuFragOrb = true;

        // On the layer of areas, because enemy shots do not meet each other.
        var fuse = root.Ensure(ShotLayout.BossHelper, "Fuse").AsZone(Radius, Layers.Area);
        // Makes one of the two guns that the frag component holds. Should both fire in full, one
        // orb gives 2 guns * 2 bursts * 17 = 68 shots, which counts when several orbs go off
        // together.
        _Sc_attkEnnemy Ring(float turn) =>
            fuse.AddLooseGun(
                Volley.Ring(17, turn) with
                {
                    Bursts = 2,
                    BurstDelay = 0.25f,
                    Range = 55,
                    Sound = null,
                },
                reach: Radius
            );
        fuse.Add(new _Sc_DedavuProjectileFrag { _attks = [Ring(0), Ring(36)], releaseSound = Sounds.Fragment });
    }

    private static void BuildLasers(Entity root)
    {
        // The three lists filled below run in parallel: entry i of spawnPoints, signLine and
        // destination belongs to the same angle, so add to all three or to none. The component
        // joins the root last, once its lists are full.
        var lasers = new _Sc_DedavuLaserOrb
        {
            delayLaser = 1.1f,
            startUpLaser = 0.5f,
            rotationSpeed = 20,
            ldLayer = Masks.EnemyLaser,
        };
        root.AddChild("Lenses").Picturing("shots/lens-orb", radius: 2.2f);
        foreach (float angle in (ReadOnlySpan<float>)[0, 90, 180, 270])
        {
            var origin = EnemyBody.AddSpoke(root, angle, length: 2);
            origin.AddBeamLines(width: 2);
            var hitBox = origin.AddChild("Hit box");
            hitBox.Tag = Tags.Bullet;
            hitBox.AsBeamEdge();
            hitBox.Add<_Sc_DedavuLaserColl>();
            lasers.spawnPoints.Add(origin);

            var sign = EnemyBody.AddSpoke(root, angle, length: 2);
            sign.Add(BossParts.WarningLine());
            lasers.signLine.Add(sign);

            // The beam's end hangs on the root and not on the spoke, and its burn starts switched
            // off.
            var end = root.AddChild("End");
            end.AddChild("Burn").Off().Glow(FxColor.Hostile, 9).Flame(FxColor.Hostile, 4);
            lasers.destination.Add(end);
        }

        root.Add(lasers);
    }

    private static void BuildLavaOrb(Entity root)
    {
        var hub = root.AddChild("Muzzles");
        hub.Add(new _Sc_RotateParticles { speed = 100, canSpin = false });
        // The muzzles sit on the hub, so any turn of the hub turns the pair of opposite shots with
        // it. Five bursts 0.35 s apart take 1.4 s from first to last.
        root.AddLooseGun(
            new(2, 180, 15)
            {
                Bursts = 5,
                BurstDelay = 0.35f,
                Range = 45,
                Sound = Sounds.EnemySpit,
            },
            hub,
            reach: 3
        );

        var look = root.AddChild("Look");
        var sun = new RigData("creatures/dedavu-lava-orb", Motion.Hovering)
            .Clip("idle", Move.Hidden)
            .Clip("start", Move.Spawn, 0.5f)
            .Clip("shoot", Move.Cast)
            .Clip("stop", Move.Vanish, 0.4f);
        look.AddRig(sun).Offset = new(0, -OrbHeight);
        // These names must match the rig's clips above, or a state has no clip to play.
        look.Animated(Controllers.FollowBools("idle", "start", "stop", "shoot"));
        root.Add<_Sc_OrbeLaveAnim>();
        root.Add(
            new _Sc_dedavuLavaOrb
            {
                buildUpTime = SurgeSeconds,
                startUp = 0.7f,
                exitSound = Sounds.LavaErupt,
                getInSound = Sounds.LavaSplash,
            }
        );
    }

    private static void BuildBlast(Entity root)
    {
        // The start-up is shortened by the flash, so 1.35 + 0.05 = 1.4 s, the same BlastWarning
        // that the warning zone and DedavuFight.Blast() count.
        const float Flash = 0.05f;
        EnemyPools.AddGround(root, BlastSize);
        root.AddChild("Warning").Off().WarningZone(BlastSize, BlastWarning);
        root.AddChild("Heat").Off().Glow(FxColor.Fire, BlastSize * 1.4f);
        root.Add(
            new _Sc_DedavuExplo
            {
                startUp = BlastWarning - Flash,
                startHitBox = Flash,
                lifeTime = 0.2f,
                burstFx = BlastBurst,
            }
        );
    }

    // The sun in him swells until it bursts.
    private static void AsLastLight(Entity fx)
    {
        const float Seconds = Dedavu.DeathSeconds - 0.05f;
        var sun = fx.AddChild("Sun");
        sun.AddChild("Light").Glow(FxColor.Fire, 60, SortingLayer.Background);
        // The idle clip keeps the sun at scale 0, so it is unseen until the stop state grows it
        // from 0.2 to 1.4 over Seconds.
        var states = Controllers
            .FollowBools("idle", "stop")
            .With("idle", new Clip().Scale(sun, (0, 0), (0.01f, 0)))
            .With("stop", new Clip().Scale(sun, (0, 0.2f), (Seconds, 1.4f)));
        fx.Animated(states);
        fx.Add<_Sc_DedavuDeathAnimState>();
        BossPools.Finale(fx.Rays(FxColor.Fire, 54, Seconds), Seconds);
    }
}
