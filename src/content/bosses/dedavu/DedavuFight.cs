/*
 * Assembles the boss's tree from an entrance, a fight and a death, which brain.BossFight joins. A
 * pass of the fight tries rage, then a hop, then an attack, and closes with a short idle. The rage
 * flag in the brain's variables is the shared state: OnceBelow is given its name, and ByTemper
 * reads it each time an attack reaches a choice.
 */
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>Dedavu's tree, with the guns and warnings that its attacks need. Below half his health most of them grow.</summary>
public sealed partial class DedavuFight(Brain brain)
{
    private const float WindUp = Dedavu.WindUp;
    private const float Recovery = 0.6f;
    private const float SecondsBetweenHops = 11;
    private const string Rage = "rage";

    private readonly EnemyBody body = brain.Body;

    public Node Tree()
    {
        var sinkLava = new BDT_clearSatelites { isDedavu = true };
        // The lava manager is looked up at the moment of death, not while the tree is built, and
        // must be set before sinkLava runs.
        brain.OnDeath(Sequence(Do(() => sinkLava.lavaOrbManager = _Sc_DedavuLavaOrbManager.instance), sinkLava));
        brain.OnDeath(Do(PutOutBlasts));

        // The sleep, startup and last wake holds add up to EntranceSeconds, beside the half second
        // inside Roar(). The 1.2 s stands in two places, which must change together.
        var entrance = Sequence(
            Do(() => body.Rig.SetSkin(Dedavu.Frozen)),
            brain.Hold("sleep", 1.2f),
            Sound(Sounds.LavaErupt),
            Showing(Heart("Kindling").Rays(FxColor.Fire, 44, WindUp), brain.Hold("startup", WindUp)),
            Do(() => body.Rig.SetSkin(RigSkin.Default)),
            Showing(Heart("Thaw").Frost(FxColor.Frost, 40).Debris(FxColor.Frost, 34, 20), Roar()),
            brain.Hold("wake", Dedavu.EntranceSeconds - 1.2f - WindUp),
            brain.Drive("idle")
        );
        // The first child to succeed ends the choice. While the hop's timer runs, its guard fails
        // and the attacks get their turn.
        var fight = Sequence(
            Selector(
                brain.OnceBelow(0.5f, Rage, brain.Hold("swell", 1), Roar(), brain.Hold("wake", 1)),
                Sequence(new BDT_checkIfCanMove(), Named("lava", Hop())),
                OneOf(
                    ("bounce spread", BounceSpread()),
                    ("frag orbs", FragOrbs()),
                    ("laser orb", LaserOrb()),
                    ("blast", Blast()),
                    ("orrery", Orrery()),
                    ("laser salvo", LaserSalvo())
                )
            ),
            ByTemper(calm: brain.Hold("idle", 0.9f), enraged: brain.Hold("idle", 0.4f))
        );
        // The small explosions take 9 * 0.5 = 4.5 s and the large one follows at 4.85 s.
        // DedavuPools.AsLastLight times its sun by Dedavu.DeathSeconds, so check both when
        // changing either.
        var death = Sequence(
            brain.Drive("death"),
            new BDT_launchDeathFx { isDedavu = true },
            Repeat(9, Delay(0.5f), Sound(Sounds.ExplosionSmall)),
            Delay(0.35f),
            Sound(Sounds.ExplosionLarge),
            new BDT_SetMesh { _mesh = body.Rig.Renderer, active = false }
        );
        return brain.BossFight(entrance, fight, death);
    }

    private static void PutOutBlasts()
    {
        foreach (var blast in Scene.All<_Sc_DedavuExplo>())
            blast.Entity.Active = false;
    }

    /// <summary>
    /// Succeed keeps a failed enraged branch from failing the inner Sequence, which would make the
    /// Selector run the calm branch as well.
    /// </summary>
    private Node ByTemper(Node calm, Node enraged) =>
        Selector(Sequence(Is(brain.Variables.Bool(Rage)), Succeed(enraged)), calm);

    private Entity Heart(string name) => body.Marker.AddChild(name, new(0, 5)).Off();

    private Node Roar() =>
        Showing(
            body.Marker.AddChild("Roar").Off().Ring(FxColor.Fire, 70, 0.45f).Sparks(FxColor.Fire, 40, 24),
            Sound(Sounds.DedavuRoar),
            Shake(2.5f),
            brain.Hold("wake", 0.5f)
        );

    private Node Announce() => Sequence(brain.Drive("startup"), brain.Tell(WindUp, Sounds.MagmaCharge));

    // Lava wells up on every point but the one that he leaves for.
    private Node Hop()
    {
        var point = brain.Variables.Entity("patrolPoint");
        // The timer is set first, so the 11 s include the hop itself: its holds take 0.6 + 0.6 +
        // 1.8 = 3 s, besides the leap. The point must be picked before the lava is cast, since
        // that task reads it.
        return Sequence(
            new BDT_checkIfCanMove { isSetter = true, timer = SecondsBetweenHops },
            brain.PickPatrolPoint(point),
            brain.Hold("cast", Recovery),
            new BDT_DedavuCastLava { pickeddestination = point },
            Sound(Sounds.EnemyJump),
            brain.Drive("hop"),
            brain.LeapToSpot(Dedavu.HopSeconds),
            Sound(Sounds.BossSlam),
            Shake(1),
            brain.Hold("land", Recovery),
            brain.Hold("cast", 1.8f)
        );
    }
}
