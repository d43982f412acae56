namespace Korvan.Content;

/// <summary>Spikes, patrols and barrels.</summary>
public static class Hazards
{
    private const float PatrolRay = 0.5f;
    private const float StopRadius = 0.6f;

    private static readonly barils[] BarrelTypes =
    [
        new("plain", 9, BarrelRig("barrel"), Balance.Run.BarrelDamage) { isForcedPrefab = true },
        new("stun", 3, BarrelRig("barrel-stun"), Balance.Run.BarrelDamage / 2) { canStun = true, stunTime = 2.5f },
        new("poison", 3, BarrelRig("barrel-poison"), Balance.Run.BarrelDamage / 2)
        {
            canDot = true,
            dotDamages = 5,
            dotTime = 10,
        },
        new("freeze", 3, BarrelRig("barrel-freeze"), Balance.Run.BarrelDamage / 2)
        {
            canFreeze = true,
            freezeDuration = 4,
            freezeForce = 0.5f,
        },
    ];

    public static readonly Template Barrel = new(
        "Barrel",
        root =>
        {
            var look = root.AddChild("Look");
            look.AddRig(BarrelRig("barrel")).Renderer.SortOffset = Scenery.PropDepth;
            look.Animated(Controllers.FollowBools("idle", "death"));
            root.Shadow(5.5f).AddObstacle(1.8f, height: 4.8f);
            root.AsZone(Rect.Around(new(0, 2), new(4.4f, 6)), Layers.Prop);
            root.Add(
                new _Sc_Baril
                {
                    barilsTable = [.. BarrelTypes],
                    isRandom = true,
                    timeBeforeDeath = 0.3f,
                }
            );
        }
    );

    /// <summary>One cell of floor spikes.</summary>
    /// <param name="heard">One patch of a room sounds for all that move with it.</param>
    /// <param name="lag">How long after its room wakes it first rises.</param>
    public static Template Spikes(bool looping, bool heard = false, float lag = 0) =>
        new(
            "Spikes",
            root =>
            {
                var look = root.AddChild("Look");
                look.AddChild("Dust");
                var rows = new List<Entity>();
                foreach (float y in (ReadOnlySpan<float>)[1.25f, -1.25f])
                {
                    var row = look.AddPiece(looping ? "spikes#row" : "spikes-fixed#row", place: new(0, y));
                    // Behind whoever stands on them.
                    row.SortOffset = Scenery.PropDepth - y + 1;
                    rows.Add(row.Entity);
                }
                Clip Height(params (float Time, float Value)[] keys) =>
                    new Clip().Float(height => rows.ForEach(row => row.LocalScale = new(1, height)), keys);

                Clip rising = Height((0, 0.12f), (0.08f, 0.3f), (0.16f, 0.3f), (0.21f, 1.15f), (0.26f, 1)),
                    sinking = Height((0, 1), (0.15f, 0.12f));
                if (heard)
                    rising.Event(0.16f, () => Sounds.SpikesOut.PlayAt(root.Position));
                var controller = Controllers
                    .FollowBools("idleDown", "open", "idleUp", "close")
                    .With("idleDown", Height((0, 0.12f)))
                    .With("open", rising)
                    .With("idleUp", Height((0, 1)))
                    .With("close", sinking);
                look.Animated(controller);
                look.Add(new _Sc_FloorSpikeAnimState { shakeStrenght = 0.12f, isBig = !looping });

                // The player is hit at the height of the chest, and should be hurt when the feet are on the spikes.
                root.AddChild("Hit box")
                    .AsZone(Rect.Around(new(0, PlayerRoot.Ground), new(3)), Layers.EnemyAttack)
                    .Off()
                    .Add<_Sc_PerpetuousHitBox>();
                root.AddPiece(looping ? "spikes#plate" : "spikes-fixed#plate", SortingLayer.Floor, order: 20);
                root.Add(
                    new _Sc_floorTrapActivation
                    {
                        typeOfFloorTrap = looping ? _Sc_floorTrapActivation.Looping : _Sc_floorTrapActivation.Permanent,
                        delayLoop = Balance.Run.SpikeBeat,
                        hasStartUp = lag > 0,
                        delayStartUp = lag,
                        useOwnColl = true,
                    }
                );
            }
        );

    /// <summary>A spiked block on a rail through these places; it goes round, or back and forth between two.</summary>
    public static Template Patrol(IReadOnlyList<Vector2> stops, bool armed) =>
        new(
            "Patrol",
            root =>
            {
                var block = root.AddChild("Block", stops[0]);
                var spikes = block.AddChild("Hit box").AsZone(radius: 2.6f, Layers.EnemyAttack).Off();
                spikes.Add<_Sc_PerpetuousHitBox>();
                var look = block.AddChild("Look").Shadow(8, drop: 0.6f);
                spikes.AddPiece("patrol#blades", SortingLayer.Background).Entity.Add(new SceneryMotion { Spin = 540 });
                look.AddPiece("patrol#block");
                if (armed)
                    Turrets.Arm(block, cooldown: 1.8f, 45, 135, 225, 315);

                var patrol = root.Add(
                    new _Sc_PatrolSystem
                    {
                        moveSpeed = Balance.Run.PatrolSpeed,
                        delayBetweenDestinations = 0.45f,
                        delayBeforePause = (PatrolRay + StopRadius) / Balance.Run.PatrolSpeed * 0.7f,
                        laserRange = PatrolRay,
                        loop = stops.Count > 2,
                        doPositionShake = true,
                        doScreenShake = armed,
                        screenShakeStrengt = 0.5f,
                        hasStartUp = armed,
                        delayStartUp = 0.4f,
                        hasGun = armed,
                        spikes = spikes,
                    }
                );
                for (int angle = 0; angle < 360; angle += 90)
                    patrol.sparkObjects.Add(
                        block
                            .AddChild("Sparks", -2.5f * Maths.Direction(angle))
                            .Wake(FxColor.Gold, 1, "spark", spacing: 0.8f)
                            .Off()
                    );
                for (int i = 0; i < stops.Count; i++)
                {
                    var stop = root.AddChild("Stop", stops[i]);
                    stop.AddChild("Marker").AsZone(StopRadius, Layers.Default);
                    stop.AddPiece("patrol#stop", SortingLayer.Floor, order: 21);
                    patrol.destinationTable.Add(new(stop));
                    if (patrol.loop || i > 0)
                        LayRail(root, stops[i], stops[(i + stops.Count - 1) % stops.Count]);
                }
            }
        );

    private static void LayRail(Entity root, Vector2 from, Vector2 to)
    {
        var rail = root.AddPiece("patrol#rail", SortingLayer.Floor, (from + to) / 2, order: 20);
        (rail.Size, rail.Tiled) = (new Vector2(Vector2.Distance(from, to), rail.Sprite!.Size.Y), true);
        rail.Entity.LocalAngle = (to - from).Angle();
    }

    private static RigData BarrelRig(string picture) =>
        new RigData($"run/{picture}", Motion.Grounded).Clip("idle", Move.Still).Clip("death", Move.Vanish, 0.2f);
}
