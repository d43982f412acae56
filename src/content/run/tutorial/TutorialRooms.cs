namespace Korvan.Content;

/// <summary>The tutorial's twelve rooms, in order.</summary>
public sealed class TutorialRooms : IRoomTable
{
    // The rooms from which each part of the player's kit is theirs. Every later room gives it too, for the cheat panel's jumps.
    private const int HeartsRoom = 1;
    private const int GunRoom = 2;
    private const int AbilityRoom = 3;
    private const int GaugeRoom = 5;

    private const string Squib = "squib";

    private static readonly Action<Lesson>[] Lessons =
    [
        Moving,
        Dashing,
        Shooting,
        Abilities,
        Fighting,
        Boarding,
        Shielding,
        MeetingTheKeeper,
        Chipping,
        Levelling,
        Reading,
        Leaving,
    ];

    public void Register(RoomCatalog rooms)
    {
        foreach (var (index, furnish) in Lessons.Index())
            rooms.Furnish(
                $"court/tutorial-{index + 1:00}",
                room =>
                {
                    var lesson = new Lesson(room, index);
                    if (index >= HeartsRoom)
                        lesson.OnEntry(KitOf(index));
                    furnish(lesson);
                }
            );
    }

    private static _Sc_ObtainGun KitOf(int room) =>
        new()
        {
            obtainHp = true,
            obtainInterfacePilote = true,
            obtainGun = room >= GunRoom,
            obtainInterafceCT = room >= AbilityRoom,
            obtainInterfaceRobot = room >= GaugeRoom,
        };

    /// <summary>The room's whole height, from this far along to its east wall.</summary>
    private static Rect EastOf(Lesson lesson, float x) =>
        new(new Vector2(x, -lesson.Room.Plan.Map.Size.Y / 2), lesson.Room.Plan.Map.Size / 2);

    private static void Moving(Lesson lesson)
    {
        var start = lesson.Room.Entity.AddChild("Start of the tutorial");
        start.Add<TutorialStage>();
        start.Add(
            new _Sc_onBoardingObjectiveTrigger
            {
                isFirstQuest = true,
                myDialogueDataToSend = PilotLines.Arrival,
                myObjectiveDataToSend = Objectives.Of("Move"),
            }
        );
        lesson.AddGoal(EastOf(lesson, lesson.SetPiece.X));
    }

    private static void Dashing(Lesson lesson)
    {
        lesson.AddArrival();
        lesson.Announce(PilotLines.Spikes, "Dash");
        lesson.AddGoal(EastOf(lesson, lesson.SetPiece.X));
    }

    private static void Shooting(Lesson lesson)
    {
        var zone = lesson.Confine(PilotLines.Armoury, "Gun");
        lesson.Room.Add(TutorialProps.Gun, lesson.SetPiece);
        var targets = lesson.Room.Entity.AddChild("Targets");
        targets.Add(new _Sc_trainingMarksCounter { _doorSystem = lesson.Room.Doors });
        foreach (var place in lesson.Room.Plan[Marker.Target])
            zone.targetsList.Add(targets.AddAt(TutorialProps.Target, place));
    }

    private static void Abilities(Lesson lesson)
    {
        lesson.AddArrival();
        lesson.Confine(PilotLines.FirstFight, "FirstFight").endDialLaunchFight = true;
        lesson.Cast(Roster.Cantor);

        // The last enemy drops the ability, and it is taking it that ends the fight.
        lesson.Fight.canOpenDoorFromFight = false;
        foreach (var spawner in lesson.Room.Spawners)
            (spawner.forceCT, spawner.fixedCT, spawner.roomToOpen) = (true, true, lesson.Fight);
        lesson.Room.Add(TutorialProps.Barricade, lesson.Exit!.Value.Threshold);
    }

    private static void Fighting(Lesson lesson)
    {
        lesson.Confine(PilotLines.Fight, "Fight").endDialLaunchFight = true;
        lesson.Cast(Roster.Cantor, Roster.Cantor, Roster.Tusker);
        lesson.Fight.endFightOnBoardingProgress = true;
    }

    private static void Boarding(Lesson lesson)
    {
        lesson.AddArrival();
        lesson.Confine(PilotLines.WreckSeen, "Wreck");
        lesson.Cast(Roster.Cantor, Squib, Roster.Tusker, Roster.Cantor);
        lesson.Fight.OnBoardingUnlockPsymDecrease = true;

        // The Korvan cannot die, and a respawn must not start its fight for a pilot on foot.
        lesson.Checkpoint._salleEnm = null;

        lesson.Room.Add(TutorialProps.Wreck, lesson.SetPiece).Add<WakingWreck>();
        var zone = lesson.AddGoal(Rect.Around(lesson.SetPiece, TutorialProps.WreckReach));
        (zone.endObjectiveLaunchDial, zone.myDialogueDataToSend, zone.roomToSend) = (
            true,
            PilotLines.WreckReached,
            lesson.Fight
        );
        zone.firstRobotQuest = zone.lockConcentration = zone.lockSwitch = zone.lockEnergyDecrease = true;
        AddEnergy(lesson, zone);
    }

    private static void Shielding(Lesson lesson)
    {
        var zone = lesson.Confine(PilotLines.Refill, "Refill");
        zone.onBoardingShield = true;

        // Too little to be spent on the Korvan instead.
        AddEnergy(lesson, zone, Balance.Energy.ShieldCost);
    }

    private static void MeetingTheKeeper(Lesson lesson) =>
        lesson.Room.Add(
            Speakers.Character("run/keeper", "keeperName", dialogueData.Numbered("keeperWelcome", 3)),
            lesson.Room.Plan[Marker.Speaker][0]
        );

    private static void Chipping(Lesson lesson)
    {
        lesson.AddArrival();
        lesson.Confine(PilotLines.ChipSeen, "Chip");
        lesson.Room.Add(TutorialProps.Chip(lesson.Fight), lesson.SetPiece);
    }

    private static void Levelling(Lesson lesson)
    {
        var zone = lesson.Confine(PilotLines.LastFight, "Experience");
        zone.endDialLaunchFight = zone.unlockXp = true;
        lesson.Cast(Roster.Cantor, Roster.Tusker, Roster.Cantor, Squib, Roster.Kiln);
        (lesson.Fight.canForceXp, lesson.Fight.canOpenDoorFromFight) = (true, false);

        // The room pays before its last enemy's share has come in.
        float share = MathF.Ceiling(Balance.Experience.FirstLevel / (lesson.Room.Spawners.Count - 1));
        foreach (var spawner in lesson.Room.Spawners)
            (spawner.forceXp, spawner.xpToGive) = (true, share);
    }

    private static void Reading(Lesson lesson)
    {
        lesson.AddTips(("Map", ActionType.Map), ("Recycle", null), ("Defeat", null));

        // The way on is shut already. Shutting it at the pilot's first word could come after the chip has opened it.
        lesson.Confine(PilotLines.SpareChip, "Portal").doorToClose = null;
        lesson.Room.Add(TutorialProps.SpareChip(lesson.Room.Doors), lesson.SetPiece);
    }

    private static void Leaving(Lesson lesson)
    {
        lesson.Announce(PilotLines.Portal, "Portal");

        // Past the pilot's last words and across the whole room, so that nobody reaches the portal on foot.
        var crossing = new Vector2(2 * lesson.Room.Plan.Map.Size.X, RoomMap.CellSize);
        lesson.Room.Add(TutorialProps.WaitingKorvan(crossing), lesson.SetPiece);
    }

    private static void AddEnergy(Lesson lesson, _Sc_onBoardingObjectiveTrigger zone, float? amount = null)
    {
        zone.unlockPickUpPsym = true;
        zone.targetsList.Add(lesson.Room.Add(TutorialProps.Energy(amount), lesson.Room.Plan[Marker.Anchor][0]));
    }
}
