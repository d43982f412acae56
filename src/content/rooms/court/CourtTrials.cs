namespace Korvan.Content;

/// <summary>The Sunken Court's prizes that must be earned: the timed chest, the guarded item and the trap run.</summary>
public sealed class CourtTrials : IRoomTable
{
    public void Register(RoomCatalog rooms)
    {
        rooms.Furnish("court/special-s102", TimedChest);
        rooms.Furnish("court/special-s104", GuardedItem);
        rooms.Furnish("court/special-s106", TrapRun);
    }

    private static void TimedChest(Room room)
    {
        var root = room.AddSetPiece("Timed chest");
        var chest = Chests.LogicOf(root.AddAt(Chests.Challenge(), Vector2.Zero));
        (room.Fight.isS102, room.Fight.S102chest, chest.myCombatRoom) = (true, chest, room.Fight);
        root.AddFloorSeal("dial");
        root.AddSign(new(0, 11), "signTimedChest", ["rooms/fight", "hourglass"], ["map/chest"], room.IsUntried);
    }

    private static void GuardedItem(Room room)
    {
        var root = room.AddSetPiece("Guarded item");
        room.Fight.isS104 = true;
        room.Fight._sc_S104Spawner = root.AddChild("Spawner")
            .WithEntries<_Sc_objectSpawned_S104>(Offer.Gear)
            .Add(new _Sc_spawnObject_S104 { _sc_triggerSalleEnemiesS104 = room.Fight, coruptionSound = Sounds.Curse });
        root.AddFloorSeal("snare");
        root.AddPedestal();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            root.AddChild("Guard", new(10 * side, 3)).AddFigure(SetPieces.Look("guard"), 4, Palette.Clay).LocalScale =
                new(-side, 1);
        root.AddSign(new(0, -10), "signGuardedItem", ["rooms/gift"], ["rooms/fight"], room.IsUntried);
    }

    private static void TrapRun(Room room)
    {
        room.Fight.isS106 = true;
        // Its traps also stop for a player who turns back.
        room.Traps!.isS106Linked = true;
        room.Traps.Entity.AsZone(room.Plan.Map.Footprint.Grown(RoomMap.CellSize / 2));
        var root = room.AddSetPiece("End of the run");
        var end = root.AsZone(radius: 5, tag: Tags.S106endTrigger)
            .Add(new _Sc_S106endTrigger { _trapsmaster = room.Traps, _triggerSalleEnm = room.Fight });
        root.AddFloorSeal("calm");
        var beacon = root.AddChild("Beacon")
            .Glow(Palette.Mint.WithAlpha(0.6f), 18, SortingLayer.Ground)
            .Rise(FxColor.Heal, 9, EffectRecipes.Forever, "mote");
        var chest = room.Add(Chests.Treasure, room.Plan[Marker.Chest][0]).Off();
        root.Add(
            new PlayerZone
            {
                Entered = () =>
                {
                    if (!beacon.Active)
                        return;
                    Sounds.MachineStop.PlayAt(root.Position);
                    LootPools.Appearance.Spawn(chest.Position);
                    (beacon.Active, chest.Active) = (false, true);
                },
            }
        );
        room.Entity.AddSign(
            room.Plan[Marker.Anchor][0],
            "signTrapRun",
            ["rooms/spikes"],
            ["map/chest"],
            () => !end.roomEnded
        );
    }
}
