namespace Korvan.Content;

/// <summary>What a room offers its enemies: summoners, a position picker and patrol points.</summary>
public static class EnemyServices
{
    private const float WallMargin = 8;
    private const int RetriesForAFight = 100_000;

    /// <summary>Fills a room controller's summoner children, and appends patrol set 0. A boss's room retunes them.</summary>
    public static void AddEnemyServices(this Entity room, Vector2 roomSize, IReadOnlyList<Vector2> patrolPoints)
    {
        var reach = roomSize / 2 - new Vector2(WallMargin);
        T OverTheFloor<T>(T picker)
            where T : SpotPicker
        {
            (picker.xInterval, picker.yInterval, picker.radiusSphere) = (reach.X, reach.Y, 4);
            (picker.tagToDetect, picker.tagToDetect2) = (Tags.Wall, Tags.Hole);
            return picker;
        }

        room.Ensure(RoomLayout.MinionSummoner, "Minion summoner")
            .Add(OverTheFloor(new _Sc_SpawnMinions { minionName = Roster.SquibMinion }));
        var rockets = room.Ensure(RoomLayout.RocketSummoner, "Rocket summoner");
        rockets.Add(OverTheFloor(new _Sc_PickRandomHitBoxPositions { RocketName = EnemyPools.Seeker }));
        rockets.Add(OverTheFloor(new _Sc_PickPositionInRoom { trialNumber = RetriesForAFight }));
        if (patrolPoints.Count == 0)
            return;
        var patrol = room.AddChild("Patrol points");
        patrol.Add(
            new _Sc_EnemyRandomPatrol
            {
                positionList = [.. patrolPoints.Select(point => patrol.AddChild("Point", point))],
            }
        );
    }
}
