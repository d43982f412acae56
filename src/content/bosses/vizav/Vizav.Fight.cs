using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

public sealed partial class Vizav
{
    /// <summary>Builds his tree, and the portals that its attacks use.</summary>
    private sealed partial class Fight(Brain brain)
    {
        private const float Angered = 0.62f;
        private const float Desperate = 0.32f;
        private const int MostClones = 6;

        private readonly EnemyBody body = brain.Body;
        private readonly Shared<Entity?> spot = new();
        private readonly Shared<Entity?> held = new();

        // What stands still in the room while he moves. It leaves him for the length of the fight.
        private readonly Entity stage = brain.Body.Marker.AddChild("Stage");
        private Entity area = null!;
        private Entity cloneArea = null!;

        private _Sc_TriggerSalleEnemies Room => body.Spawn.RoomFight!;

        public Node Tree()
        {
            area = stage.AddChild("Destinations", new Vector2(0, 8));
            area.AsDestinationArea(reach: new(28, 9), apart: new(12, 2));
            cloneArea = stage.AddChild("Clones' destinations");
            cloneArea.AsDestinationArea(reach: new(38, 18), apart: new(26, 6));
            AddPortals();
            AddBurrowSign();
            brain.OnDeath(Do(RecallHands));
            brain.OnDeath(
                Repeat(
                    MostClones,
                    Check(HoldAClone),
                    BlinkAt(held),
                    new _Sc_DesactivateClone { fromBoss = true, clone = held }
                )
            );

            var calm = OneOf(
                ("hands", Hands()),
                ("shotgun", Shotgun(2)),
                ("stream", StreamOfShots()),
                ("orbs", TeleportingOrbs(1)),
                ("trail", Trail(new BDT_InstansiateBoss1Attk3 { canSpawn = allowed }, EnemyLayout.BossAttackTimer)),
                ("portals", SlidingPortals())
            );
            var angry = OneOf(
                ("shooting hands", ShootingHands()),
                ("shotgun", Shotgun(3)),
                ("orbs", TeleportingOrbs(2)),
                (
                    "three trails",
                    Trail(new BDT_InstantiateAttk3Phase2 { canSpawn = allowed }, EnemyLayout.ContactDamage)
                ),
                ("star of hands", Trail(new BDT_InsatntiateAttk2(), EnemyLayout.ContactDamage)),
                ("ambush", Ambush()),
                ("blast", ChargedBlast()),
                ("pounce", Pounce()),
                ("relay", Relay())
            );
            var fight = Selector(
                brain.OnceBelow(Angered, "clones", LastingClones()),
                brain.OnceBelow(Desperate, "clones again", LastingClones()),
                Sequence(Selector(Sequence(brain.HealthBelow(Angered), angry), calm), Drift())
            );
            return Finally(LeaveStage, brain.BossFight(Entrance(), fight, brain.Drive("pif charge loop")));
        }

        private static Node BlinkAt(Shared<Entity?> place) =>
            new BDT_GetPooledObject { objectToGet = Blink, destinationObject = place };

        private Node Entrance() =>
            Sequence(
                Do(SetStage),
                new _Sc_SetSarcophage { bossId = (int)BossId.Vizav },
                Sound(Sounds.Quake),
                Rumble(_Sc_vizavSarcophage.SecondsToBurst),
                Delay(_Sc_vizavSarcophage.SecondsToBurst),
                Sound(Sounds.WallCrumble),
                brain.Reveal(),
                brain.Hold("pif explo", 0.3f),
                Sound(Sounds.VizavWail),
                brain.Hold("pif explo loop", 0.7f),
                brain.Drive("idle")
            );

        private void SetStage()
        {
            stage.SetParent(Room.Entity);
            stage.LocalPosition = Vector2.Zero;
        }

        // A restart sends him back to his pool without a death, and then takes the room away.
        private void LeaveStage()
        {
            if (body.Root == null || stage == null)
                return;
            RecallHands();
            stage.SetParent(body.Marker);
        }

        private Node PickSpot(bool centre = false) =>
            new BDT_getRandomDestinationInCircle
            {
                destinationmaster = area,
                backToCenter = centre,
                destinationObject = spot,
            };

        // His hands' portals would move with him, so he stays put while any is open, or an orb is in flight.
        private Node Drift() =>
            Sequence(
                brain.Drive("idle"),
                Parallel(
                    Succeed(
                        Not(new BDT_CheckOnSatelites()),
                        PickSpot(),
                        Race(MoveTo(spot, brain.Speed, 2), Delay(1.6f))
                    ),
                    Delay(1)
                )
            );

        // No hand lasts this long, but an orb may.
        private static Node AwaitSatellites() => Race(UntilFailure(new BDT_CheckOnSatelites()), Delay(6));

        private Node BlinkToSpot() =>
            Sequence(
                AwaitSatellites(),
                Effect(Blink, body.Marker),
                Sound(Sounds.Teleport),
                new BDT_Teleport { destination = spot },
                Effect(Blink, body.Marker),
                brain.Hold("pif rapide", 0.4f)
            );

        private Node Shotgun(int times) =>
            Repeat(
                times,
                brain.Drive("pif"),
                brain.Tell(WindUpSeconds),
                brain.Drive("shotgun"),
                brain.Fire(WideFan, NarrowFan),
                Shake(0.5f),
                Delay(0.55f)
            );

        private Node StreamOfShots() =>
            Sequence(
                brain.Drive("attaque rapide"),
                brain.Tell(WindUpSeconds),
                brain.Drive("attaque rapide loop"),
                brain.Creeping(2.2f, brain.Fire(Stream)),
                brain.Hold("attaque rapide recover", 0.5f)
            );

        private Node TeleportingOrbs(int times) =>
            Sequence(
                Repeat(
                    times,
                    brain.Drive("attaque orbe"),
                    brain.Tell(1, Sounds.BossOrbCharge),
                    brain.Drive("attaque orbe loop"),
                    brain.Fire(Orbs),
                    Delay(0.8f)
                ),
                brain.Hold("attaque orb recover", 1.4f)
            );

        private Node ChargedBlast() =>
            Sequence(
                PickSpot(centre: true),
                BlinkToSpot(),
                brain.StrikeHere(GreatBlast),
                Sound(Sounds.BossOrbCharge),
                brain.Hold("pif", WindUpSeconds),
                brain.Hold("pif charge loop", GreatBlastDelay - WindUpSeconds),
                brain.Drive("pif explo"),
                brain.Locked(
                    brain.Fire(FirstRing, FirstRing + 1, FirstRing + 2, FirstRing + 3),
                    Delay(0.5f),
                    brain.Drive("pif explo loop"),
                    Repeat(
                        2,
                        Sound(Sounds.EnemyRingShot),
                        brain.Fire(FirstRing, FirstRing + 2),
                        Delay(0.45f),
                        Sound(Sounds.EnemyRingShot),
                        brain.Fire(FirstRing + 1, FirstRing + 3),
                        Delay(0.45f)
                    )
                ),
                brain.Hold("pif recover", 0.7f)
            );

        // He lands a little towards the middle of the room, which keeps him out of the walls.
        private Node Pounce()
        {
            var landing = stage.AddChild("Landing");
            return Sequence(
                AwaitSatellites(),
                brain.HasTarget(),
                Do(() =>
                    (spot.Value = landing).Position = Maths.MoveTowards(brain.Target.Value!.Position, area.Position, 9)
                ),
                Race(
                    Sequence(BlinkToSpot(), brain.Drive("pif charge loop"), Idle()),
                    Sequence(brain.StrikeHere(QuickBlast), Delay(QuickBlastDelay))
                ),
                brain.Hold("pif explo", 0.5f),
                brain.Hold("pif recover", 0.6f)
            );
        }

        private Node CallClone(bool oneAttack) =>
            Sequence(
                Do(() => held.Value = null),
                new BDT_CreateClone
                {
                    destinationMaster = cloneArea,
                    prefabToSpawn = held,
                    callVariante = oneAttack,
                    fixedDestination = oneAttack,
                    fixedDestinationObject = spot,
                    cloneNumber = 1,
                },
                BlinkAt(held),
                Sound(Sounds.EnemySummon)
            );

        private Node LastingClones() =>
            Sequence(
                Sound(Sounds.BossPhase),
                brain.Hold("pif", WindUpSeconds),
                brain.Drive("pif explo loop"),
                Shake(1.5f),
                Repeat(2, CallClone(oneAttack: false), Delay(0.5f)),
                brain.Hold("pif recover", 0.6f),
                Drift()
            );

        /// <summary>Picks the spot at a height on the side of the room where the player is not.</summary>
        private Node PickFarSide(float height)
        {
            const float Side = 34;
            var place = stage.AddChild("Far side");
            var (left, right) = (
                stage.AddChild("Left", new Vector2(-Side, height)),
                stage.AddChild("Right", new Vector2(Side, height))
            );
            Node Take(int side) =>
                new BDT_SetPositionWithAnchor
                {
                    anchor1 = left,
                    anchor2 = right,
                    target = place,
                    desiredPosition = side,
                };
            var playerIsRight = new BDT_Compass
            {
                origin = stage,
                target = brain.Target,
                compassMarker = place,
            };
            return Sequence(Selector(Sequence(playerIsRight, Take(0)), Take(1)), Set(spot, place));
        }

        private Node Ambush()
        {
            float[] heights = [16, -18, 5, -7];
            var calls = heights.Select(height =>
                Sequence(PickFarSide(height), CallClone(oneAttack: true), Delay(0.9f))
            );
            return Sequence([
                brain.Hold("attaque orbe", WindUpSeconds),
                brain.Drive("attaque orbe loop"),
                .. calls,
                brain.Hold("attaque orb recover", 1),
            ]);
        }

        private bool HoldAClone() => (held.Value = Room.exteriorEnemies.Find(static clone => clone.Active)) != null;
    }
}
