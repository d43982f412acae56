/*
 * Builds the tree of a boss who charges, spins, roars out shots or sends waves of eruptions, and
 * raises pillars between attacks on a cooldown. Tree() makes the ram first, because the charge and
 * the spin both switch it on while they move. Tasks pass results through shared variables:
 * brain.Spot holds the place to dash to, and hitsPillar tells the end of a charge whether he is
 * stunned. Attack and pillars are each wrapped in Succeed, so a failure in either still lets him
 * wander and begin again.
 */
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

public sealed partial class Intios
{
    /// <summary>Builds his tree.</summary>
    private sealed class Fight(Brain brain)
    {
        /// <summary>
        /// Sizes his whole charge: the ram's edge, the bumper's place in front of him, the stopping
        /// distance of the dash, the wall check after it and the spare room behind a back dash.
        /// </summary>
        private const float RamRadius = 5.5f;
        private const float FarWall = 200;
        private const float BackDash = 22;
        private const float PillarDamageShare = 0.04f;

        private readonly EnemyBody body = brain.Body;
        /// <summary>
        /// Written by ChargePoint and read once the dash is over. Charge clears it before the last
        /// measurement, so an earlier charge leaves nothing behind.
        /// </summary>
        private readonly Shared<bool> hitsPillar = false;
        /// <summary>
        /// Set at the start of Tree(); Charge() and Spin() take its value as they are built, so
        /// they must be called after that.
        /// </summary>
        private Entity ram = null!;

        public Node Tree()
        {
            // What hurts and breaks pillars while he charges or spins.
            ram = body.Marker.AddChild("Ram").Off();
            ram.Tag = Tags.Intios;
            ram.AsEdge(new CircleCollider { Radius = RamRadius }).enemyHealth = body.Health;
            ram.AddChild("Sparks", body.Feet).Wake(FxColor.Fire, 2.5f, "spark").Wake(FxColor.Dust, 6);
            brain.OnDeath(new BDT_destroyTourelles());

            // A wounded boss charges twice. The two Charge() calls build separate nodes, each with
            // its own bumper, but share hitsPillar.
            var attack = OneOf(
                ("charge", Sequence(Charge(), brain.WhenWounded(Charge()))),
                ("spin", Spin()),
                ("roar", RoarOfShots()),
                ("wave", Wave())
            );
            var pillars = Cooldown(16, new BDT_intiosCheckLivingTourelles(), Named("pillars", RaisePillars()));
            return brain.MiniBossFight(
                Sounds.IntiosBellow,
                Sequence(Girth(fistsOut: false), brain.Drive("spawn")),
                Sequence(Succeed(attack), Succeed(pillars), brain.Wander(1.1f)),
                brain.Drive("death")
            );
        }

        /// <summary>
        /// Fills in what the back-dash tasks have in common. The rays reach 22 + 5.5 = 27.5 units,
        /// the dash plus his own radius, so that he fits where he lands. The bearings are straight
        /// back and 50 degrees to either side of that, and the chosen place goes into brain.Spot.
        /// </summary>
        private T Feeling<T>(T task)
            where T : BackDashTask
        {
            (task.tagToDetect, task.tagToDetect2, task.movelaserRange, task.backDashPosition) = (
                Tags.Wall,
                Tags.Door,
                BackDash + RamRadius,
                brain.Spot
            );
            foreach (float bearing in (ReadOnlySpan<float>)[180, 130, -130])
            {
                var end = EnemyBody.AddSpoke(body.Aim, bearing, BackDash);
                task.directionTable.Add(new(end.Parent!, end));
            }
            return task;
        }

        /// <summary>
        /// Measures the line ahead for walls and pillars. With tooClose at 16 it can refuse a near
        /// target, which sends Charge() into a back dash; with 0 no distance falls short.
        /// </summary>
        private Node ChargePoint(float tooClose) =>
            Feeling(
                new BDT_IntiosSetChargePoint
                {
                    spawnPoint = body.Aim,
                    moveSpawnPointFront = body.Aim,
                    myLayerMask = Masks.Walls | LayerMask.Of(Layers.Prop),
                    laserRange = FarWall,
                    tagToDetect3 = Tags.IntiosTurret,
                    destination = brain.Spot,
                    target = brain.Target,
                    minDistance = tooClose,
                    wilHitTourelle = hitsPillar,
                }
            );

        // A cornered player gets room to see the charge coming.
        private Node Charge()
        {
            // He follows the target for 0.6 s and is then locked for 0.45 s, so the lane shows for
            // 1.05 s in all and its last part no longer turns.
            const float Aiming = 0.6f,
                Locked = 0.45f;
            var bumper = body
                .Aim.AddChild("Bumper", new Vector2(RamRadius, 0))
                .AsZone(0.5f)
                .Add(new _Sc_intiosWallDetector { wallTag = Tags.Wall, doorTag = Tags.Door });
            // Both flags are cleared before the second ChargePoint, which may set hitsPillar
            // again; a leftover hitAWall would end the Race at once. The dash ends near the spot,
            // at the bumper's wall contact or after 1.7 s, by which time speed 62 covers about 105
            // units. A pillar hit leads to Stunned(); otherwise shrapnel flies only if a wall is
            // near, and Succeed lets the recovery follow either way.
            return Sequence(
                Selector(ChargePoint(tooClose: 16), Sequence(brain.Drive("recovercharge"), brain.DashToSpot())),
                Stop(),
                brain.Drive("attackcharge"),
                Sound(Sounds.EnemyCharge),
                brain.Lane(50, Aiming + Locked, Delay(Aiming), brain.Locked(Delay(Locked))),
                brain.Locked(
                    brain.PickSpotAhead(FarWall),
                    Do(() => hitsPillar.Value = bumper.hitAWall = false),
                    ChargePoint(tooClose: 0),
                    brain.Drive("attackloopcharge"),
                    Showing(
                        ram,
                        Race(
                            Dash(brain.Spot, 62, RamRadius - 1.5f, timeout: 1.7f),
                            UntilSuccess(Check(() => bumper.hitAWall))
                        ),
                        Stop(),
                        Delay(0.05f)
                    ),
                    Effect(EnemyPools.Crash, bumper.Entity),
                    Sound(Sounds.BossSlam),
                    Shake(2),
                    Selector(
                        Sequence(Is(hitsPillar), Stunned()),
                        Sequence(Succeed(FacesAWall(), brain.Fire(Shrapnel)), brain.Hold("recovercharge", 0.8f))
                    )
                )
            );
        }

        private Node FacesAWall() =>
            new BDT_IntiosCharge
            {
                spawnPoint = body.Aim,
                laserRange = 2 * RamRadius,
                myLayerMask = Masks.Walls,
                tagToDetect = Tags.Wall,
                tagToDetect2 = Tags.Door,
            };

        /// <summary>
        /// The damage is a share of his full health, not of what is left: with 1000 health each
        /// stun would cost 40.
        /// </summary>
        private Node Stunned() =>
            Showing(
                body.Marker.AddChild("Dazed", body.Head).Off().Dizzy(FxColor.Gold, 12),
                new BDT_InflictDamageToSelf { damage = PillarDamageShare * Balance.Bosses.IntiosHealth },
                Sound(Sounds.Stun),
                brain.Hold("stun", 2.8f)
            );

        // He is a wider mark while he spins.
        private Node Girth(bool fistsOut)
        {
            // The box is measured while the tree is built, before any spin has widened it, so
            // profile 0 is his normal size in each node made here. Profile 1 adds 4 to the width
            // only.
            var box = body.HurtBox;
            var standing = new BDT_setBoxCollider2D.boxprofile(box.Entity.LocalPosition, box.Offset, box.Size);
            return new BDT_setBoxCollider2D
            {
                colliderToSet = box,
                profileTable = [standing, standing with { size = box.Size + new Vector2(4, 0) }],
                profileToUSe = fistsOut ? 1 : 0,
            };
        }

        private Node Spin()
        {
            const float WindUp = 0.9f;
            // Each throw turns the aim by 37 degrees. Ten steps make 370, so a second round falls
            // between the lines of the first. Forever does not end by itself; the 4.5 s Delay in
            // the Race stops it.
            var fling = Forever(Do(() => body.Aim.Angle += 37), brain.Fire(Blades), Delay(0.4f));
            return Sequence(
                Stop(),
                Sound(Sounds.MachineStart),
                Showing(
                    body.Marker.AddChild("Warning").Off().WarningZone(3 * RamRadius, WindUp),
                    brain.Hold("attackbeyblade", WindUp)
                ),
                brain.Drive("attackloopbeyblade"),
                Girth(fistsOut: true),
                Showing(
                    ram,
                    brain.Unturning(brain.Locked(Race(Follow(brain.Target, brain.Speed), fling, Delay(4.5f))))
                ),
                Girth(fistsOut: false),
                Stop(),
                Sound(Sounds.MachineStop),
                brain.Hold("recoverbeyblade", 1)
            );
        }

        /// <summary>
        /// The Succeed group is an optional retreat: when the target is not within 20, or no
        /// bearing is free, he roars from where he stands. ReadPosition puts his own place in the
        /// Spot before PickBackDash may replace it.
        /// </summary>
        private Node RoarOfShots() =>
            Sequence(
                Succeed(
                    brain.Within(20),
                    ReadPosition(body.Root, brain.Spot),
                    Feeling(new BDT_PickBackDash { myLayerMask = Masks.Walls }),
                    brain.DashToSpot()
                ),
                Stop(),
                brain.Drive("attackcrirafale"),
                brain.Tell(0.8f),
                brain.Drive("attackloopcrirafale"),
                Sound(Sounds.IntiosBellow),
                Shake(1.2f),
                brain.Creeping(1.6f, brain.Fire(Roar)),
                brain.Hold("recovercrirafale", 0.7f)
            );

        /// <summary>Rings of eruptions that roll outwards. The safe ground is where the last ring has just been.</summary>
        private Node Wave()
        {
            // The first delay task's result is dropped by Succeed, but UntilSuccess holds the
            // sequence until the second succeeds, so the next ring cannot start before that.
            Node Ring(float radius) =>
                Sequence(
                    brain.Drive("attackloopvague"),
                    Sound(Sounds.BossSlam),
                    Shake(1),
                    Do(() => Erupt(radius)),
                    Succeed(new BDT_delayWavesIntios()),
                    Delay(0.4f),
                    brain.Drive("attackvague"),
                    UntilSuccess(new BDT_delayWavesIntios { isSetter = true })
                );
            // The radii grow by 15, just over one eruption's size of 14, so neighbouring rings
            // hardly touch: 6 to 20, 21 to 35 and 36 to 50 units out, measured sideways.
            return Sequence(
                Stop(),
                Sound(Sounds.EnemyGrowl),
                brain.Hold("attackvague", 0.8f),
                Ring(13),
                Ring(28),
                Ring(43),
                brain.Drive("recovervague"),
                Delay(0.3f),
                Sound(Sounds.LavaErupt),
                Delay(0.8f)
            );
        }

        /// <summary>
        /// Places as many eruptions as fit side by side on the circle, rounded down: radius 13
        /// gives 81.7 / 14, so 5; 28 gives 12 and 43 gives 19. A radius under about 2.3 gives none.
        /// </summary>
        private void Erupt(float radius)
        {
            var centre = body.Root.Position;
            int count = (int)(MathF.Tau * radius / EruptionSize);
            for (int i = 0; i < count; i++)
            {
                var place =
                    centre + Maths.Direction(360f * i / count) * radius * new Vector2(1, EffectRecipes.FloorSquash);
                // A place behind a wall is skipped, so the ring does not reach into the next room.
                // The ?. passes over an eruption that could not be placed.
                if (!Physics.Line(centre, place, Masks.Walls))
                    Effects
                        .Place<_Sc_EnemyAttackHitBox>(Eruption, place)
                        ?.manualStart(body.Health, targetSent: null, isLast: false);
            }
        }

        private Node RaisePillars() =>
            Sequence(
                Stop(),
                brain.Hold("attackvague", 0.6f),
                brain.Drive("attacktotem"),
                Sound(Sounds.Quake),
                Shake(1.5f),
                new _Sc_intiosSpawnTourelles(),
                Delay(1)
            );
    }
}
