/*
 * Declares the hunting drone as an enemy, and registers its blast and two kinds of shot with the
 * pools. The drone's tree strikes by the name Blast, so Register must have put that effect in the
 * pool before a drone goes off. The chained drone is a shot with a drone's picture and shares
 * nothing with the enemy.
 */
using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>What Azimech sends out: her orbs, the drones that carry her nets, and those that hunt.</summary>
public sealed class AzimechBrood : IPoolTable
{
    public const string DroneName = "azimech-drone";

    private const string Blast = "azimechDroneBlast";
    private const string BlastFlash = "azimechDroneFlash";
    private const float BlastSize = 20;

    /// <summary>Flies at the player, trembles over a marked circle, and blows up. One that is shot down does no harm.</summary>
    public static Enemy Drone =>
        Enemy
            .Flyer(DroneName, MinionHealth, FastSpeed)
            .Rig(5.5f, 6, Motion.Hovering)
            .MadeOf(Substance.Metal)
            .Summoned()
            .Driven<_Sc_AzimechDroneAnimState, BDT_AzimechDroneSetState>(Move.Idle, Move.Cast, Move.Stun)
            .Tree(brain =>
            {
                var body = brain.Body;
                // Its duration is read while the tree is built, for both the warning circle and
                // the wait, so the circle fills just as the blast comes. Changing the duration on
                // the component later would alter neither.
                var tremor = body.Root.Add(new _Sc_DroneAzimechShakeScale { skel = body.Skeleton, strenght = 0.35f });
                return Sequence(
                    brain.CloseIn(8),
                    Stop(),
                    brain.Drive("attack"),
                    Sound(Sounds.EnemyFuse),
                    new BDT_azimechDroneCallShake(),
                    Showing(
                        body.Marker.AddChild("Warning").Off().WarningZone(BlastSize, tremor.duration),
                        Delay(tremor.duration)
                    ),
                    brain.StrikeHere(Blast),
                    new BDT_suicideEnnemy(),
                    Idle()
                );
            });

    public void Register(PoolCatalog pools)
    {
        // The strike and the warning circle share BlastSize, so what is marked is what is hit. The
        // strike calls its flash by name, which the next line registers.
        pools.Effect(Blast, EnemyPools.Strike("Drone blast", BlastSize, 0, BlastFlash, Sounds.Explosion));
        pools.Effect(BlastFlash, fx => fx.DarkBlast(BlastSize).Scorch(BlastSize * 0.6f, 2));
        pools.Object(
            PoolTags.AzimechOrbPooler,
            new Template(
                "Azimech's orb",
                root =>
                {
                    // The flag matches the one that the Tune of SideFiring sets on the gun, so the
                    // two must change together.
                    var orb = root.AsBossShot("shots/azimech-orb", radius: 1.7f).Splitting();
                    (orb.isAzimechOrb, orb.specialSideInterval) = (true, 0.32f);
                }
            )
        );
        pools.Object(
            PoolTags.AzimechChainedDronePooler,
            new Template(
                "Chained drone",
                root => root.AsBossShot("shots/azimech-drone", radius: 1.2f).isAzimechChainedDrone = true
            )
        );
    }
}
