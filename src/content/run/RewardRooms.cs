/*
 * Turns a plan into the template of a timed reward room. It lays out scenery, solids, map drawing
 * and portal, then builds the gates and pedestals and hands them, with the chest spot, to one
 * _Sc_RewardRoomRefs component. Gates and pedestals come in pairs: marker index 0 is the biome's,
 * index 1 the boss's. A gate keeps its trigger, colliders, leaves and board in the slots of
 * GateLayout, and the controller of its leaves also shows and hides the board.
 */
namespace Korvan.Content;

/// <summary>The rooms at the end of the lift: two timed gates with a pedestal behind each, two timed chests, and the portal onwards.</summary>
public static class RewardRooms
{
    /// <summary>From the lift, well clear of the ways to and between the gates.</summary>
    private static readonly Vector2 PortalOffset = new(19, 1);
    private static readonly Vector2 ChestsOffset = new(-14, 10.2f);

    /// <summary>A gate's board hides its leaves, and the frame trims it to their shape.</summary>
    private const float BoardWidth = 264;
    private const float BoardHeight = 250;
    private static readonly Vector2 BoardCentre = new(0, BoardHeight / 40);

    /// <summary>
    /// The plan must give at least one Lift and two each of Gate and Anchor, and the kit's biome
    /// must be a valid index into both goal tables, or building the room throws.
    /// </summary>
    public static Template Of(RoomPlan plan) =>
        new(
            plan.Name,
            root =>
            {
                int biome = plan.Kit.Biome;
                root.AddChild("Landing", plan[Marker.Lift][0]).AddChild("Player");
                root.AddChild(RoomScenery.Build(plan, []));
                root.AddChild(RoomSolids.Build(plan, []));
                root.AddMapRoom(plan, Palette.Ivory);

                root.AddAt(Portals.NextBiome, plan[Marker.Lift][0] + PortalOffset);
                // The initialiser does the building: each value adds its object to the root as it
                // is evaluated, in the written order, before the component itself is attached.
                root.Add(
                    new _Sc_RewardRoomRefs
                    {
                        chestSpot = root.AddChild("Chest spot", plan[Marker.Lift][0] + ChestsOffset),
                        chestsPref = Chests.Speedrun,
                        biomeDoor = AddGate(root, plan, isBoss: false, Balance.Run.BiomeGoals[biome]),
                        bossDoor = AddGate(root, plan, isBoss: true, Balance.Run.BossGoals[biome]),
                        _spawnRewardBiome = AddPedestal(root, plan[Marker.Anchor][0], isBoss: false),
                        _spawnRewardBoss = AddPedestal(root, plan[Marker.Anchor][1], isBoss: true),
                    }
                );
            }
        );

    private static _Sc_OpenSpeedRunDoor AddGate(Entity room, RoomPlan plan, bool isBoss, float goal)
    {
        // Half a cell south of the marker; the offsets of the gate's zone, barrier and board are
        // all measured from here.
        var root = room.AddChild(
            "Speedrun gate",
            plan[Marker.Gate][isBoss ? 1 : 0] - new Vector2(0, RoomMap.CellSize / 2)
        );
        // Centred 4 to the south and 9 deep, the zone runs from 8.5 before the gate to 0.5 beyond
        // it, so it meets a player who is still walking up.
        var door = root.Ensure(GateLayout.Trigger, "Trigger")
            .AsZone(Rect.Around(new(0, -4), new(Doorway.Width, 9)))
            .Add(
                new _Sc_OpenSpeedRunDoor
                {
                    isBoss = isBoss,
                    goalTime = goal,
                    openSound = Sounds.GateOpen,
                }
            );
        root.Ensure(GateLayout.ClosedCollider, "Closed").AsBarrier(new(Doorway.Width, 2)).LocalPosition = new(0, 1);

        var leaves = root.Ensure(GateLayout.Leaves, "Leaves");
        var gate = Gate.Build(plan.Kit, Side.North);
        leaves.AddChild(gate.Entity);
        var controller = Doors.Swinging(gate, "open", "idleClose", seconds: 2, heard: false);
        leaves.Animated(controller);
        // Off at first, because the gate starts shut and the closed barrier above is the one in
        // force.
        root.Ensure(GateLayout.OpenCollider, "Open").Off();
        var popUp = root.Ensure(GateLayout.PopUp, "Pop-up");
        AddPopUp(popUp, isBoss ? "gateBossTime" : "gateBiomeTime");

        // It hangs on the leaves, which swing away from under it.
        controller.State("opening").OnEnter(_ => popUp.Require<Canvas>().Enabled = false);
        // Undoes what "opening" did. Without it the board would stay invisible after the gate had
        // opened and shut once.
        controller.State("closing").OnEnter(_ => popUp.Require<Canvas>().Enabled = true);
        return door;
    }

    private static void AddPopUp(Entity popUp, string titleKey)
    {
        popUp.AsWorldCanvas(order: 1).Require<Canvas>().SortingLayer = SortingLayer.Background;
        popUp.LocalPosition = BoardCentre;
        var panel = popUp.AddPatch(Palette.Plate, BoardWidth, BoardHeight).Entity;
        InSight.MarkCard(panel);
        // At its top, so that the pilot's ears stay under the words however near the gate they stand.
        panel.AddText(ClockText.Of(0), TextStyles.Title, 220).At(0, 20);
        // Shares a row with the goal's label: centred on 42 and 140 wide, it spans -28 to 112,
        // just clear of the label's right edge at -34.
        panel.AddText(ClockText.Of(0), TextStyles.Value, 140).At(42, -22);
        panel.AddLocalised(titleKey, TextStyles.Heading with { Size = 21 }, 212).At(0, 57);
        panel.AddLocalised("gateGoal", TextStyles.Secondary, 76).At(-72, -22);

        // Scales the panel and not the canvas's own entity, so the size animation stays
        // independent of the canvas switch in AddGate.
        Clip Sizes(params (float Time, float Value)[] keys) => new Clip().Scale(panel, keys);
        // The states bear the names of the bools they follow. "open" overshoots to 1.1 before it
        // settles at 1, and "valid" and "lock" play their sounds at time 0, as they begin.
        var controller = Controllers
            .FollowBools("idleClose", "open", "idleOpen", "close", "valid", "lock")
            .With("idleClose", Sizes((0, 0)))
            .With("open", Sizes((0, 0), (0.14f, 1.1f), (0.2f, 1)))
            .With("idleOpen", Sizes((0, 1)))
            .With("close", Sizes((0, 1), (0.25f, 0)))
            .With("valid", Sizes((0, 1), (0.12f, 1.2f), (0.5f, 1)).Event(0, () => Sounds.Unlock.PlayFlat()))
            .With(
                "lock",
                Sizes((0, 1))
                    .Angle(panel, (0, 0), (0.06f, 6), (0.16f, -6), (0.26f, 0))
                    .Event(0, () => Sounds.DoorLocked.PlayFlat())
            );
        popUp.Animated(controller);
        popUp.Add(
            new _Sc_speedRunDoorPopUpAnim
            {
                normalColor = Palette.Text,
                validColor = Palette.Mint,
                lockColor = Palette.Heart,
            }
        );
    }

    private static _Sc_spawnerRewardSpeedrun AddPedestal(Entity room, Vector2 place, bool isBoss)
    {
        var root = room.AddChild("Pedestal", place);
        root.AddChild("Trigger")
            .AsZone(radius: 4, tag: Tags.SocleSpeedrun)
            .Add(new _Sc_speedrunSocle { isSocleBoss = isBoss });
        root.Add(
            new Light
            {
                Color = Palette.Gold,
                Intensity = 0.7f,
                Radius = 12,
                Pool = 0.2f,
            }
        );
        var stand = root.Ensure(_Sc_speedrunSocle.Visual, "Stand");
        stand.Add(new SpriteRenderer { Sprite = Art.Sprite("run/pedestal"), SortingLayer = SortingLayer.Background });

        // The motes set the boss's pedestal apart from the other one. The sorting group keeps
        // motes and stand together in the background layer.
        if (isBoss)
            stand
                .Rise(FxColor.Gold, 7, EffectRecipes.Forever, "mote")
                .Add(new SortingGroup { SortingLayer = SortingLayer.Background });

        // Chip and weapon both go in with the default weight of 1, so neither is favoured.
        return root.Ensure(_Sc_speedrunSocle.Spawner, "Reward")
            .WithEntries<_Sc_spawnRewardSpeedrun>(Offer.Chip, Offer.Weapon)
            .Add<_Sc_spawnerRewardSpeedrun>();
    }
}
