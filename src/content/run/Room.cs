namespace Korvan.Content;

/// <summary>A room's content while it is being built. Places are from the room's centre, as its plan gives them.</summary>
public sealed partial class Room
{
    /// <summary>Less than any enemy's width, so that none can stand wholly outside the room's trigger.</summary>
    private const float TriggerInset = 1.5f;
    private const int BlankIcons = 4;

    private readonly List<_Sc_InstantiateEnemyPrefab> spawners = [];

    private Room(RoomPlan plan, Entity content)
    {
        Plan = plan;
        Dressing = content.AddChild("Dressing");
        Dressing.AddChild("Groups");
        Entity = content.AddChild(new Entity("Room") { Layer = Layers.Sensor });
        Entity.Add(new PolygonCollider { Points = plan.Map.Outline(TriggerInset), IsTrigger = true });
        Fight = Entity.Add<_Sc_TriggerSalleEnemies>();

        var doorSet = Entity
            .Ensure(RoomLayout.DoorSet, "Doors")
            .AsZone(plan.Map.Footprint.Grown(-1), tag: Tags.DoorMaster);
        Doors = doorSet.Add<_Sc_DoorSystem>();
        MapIcon = doorSet.Add<_Sc_MiniMapIconDisplay>();
        DrawMap();
        Entity.AddEnemyServices(plan.Map.Size, plan[Marker.PatrolPoint]);
    }

    public RoomPlan Plan { get; }

    /// <summary>The room controller's object. What is put here stays active wherever the camera is.</summary>
    public Entity Entity { get; }

    /// <summary>What is put here is hidden with the scenery while the camera is far away.</summary>
    public Entity Dressing { get; }

    public _Sc_TriggerSalleEnemies Fight { get; }

    public _Sc_DoorSystem Doors { get; }

    public _Sc_MiniMapIconDisplay MapIcon { get; }

    /// <summary>In the order of their waves.</summary>
    public IReadOnlyList<_Sc_InstantiateEnemyPrefab> Spawners => spawners;

    public int Biome => Plan.Kit.Biome;

    /// <summary>The content that a tile of this plan loads.</summary>
    public static Template ContentOf(RoomPlan plan) =>
        new($"{plan.Name} content", content => new Room(plan, content).Furnish());

    /// <summary>Adds a spawner of one kind of enemy or, without one, of the biome's usual kinds.</summary>
    public _Sc_InstantiateEnemyPrefab AddSpawner(Vector2 place, int wave = 0, string? kind = null)
    {
        var spawner = AddSpawner(Entity, place, wave, kind, Plan.Map.Size);
        spawners.Add(spawner);
        return spawner;
    }

    /// <summary>Adds a spawner to any room controller. Its enemy watches the whole of a room of that size.</summary>
    public static _Sc_InstantiateEnemyPrefab AddSpawner(
        Entity room,
        Vector2 place,
        int wave,
        string? kind,
        Vector2 roomSize
    )
    {
        var spawner = room.AddChild("Spawner", place);
        spawner.Add(new _Sc_WaveIdentifier { waveNumber = wave });
        spawner.Add(new _Sc_attributeEnemyDetectionStats { sizeCollX = 2 * roomSize.X, sizeCollY = 2 * roomSize.Y });
        return spawner.Add(
            new _Sc_InstantiateEnemyPrefab
            {
                enemyTable = kind == null ? Roster.Candidates() : Roster.Only(kind),
                isCapped = kind == null,
            }
        );
    }

    /// <summary>Puts a boss or mini-boss, by its pool name, on the map's boss marker.</summary>
    public _Sc_InstantiateEnemyPrefab AddBoss(string kind) => AddSpawner(Plan[Marker.Boss][0], kind: kind);

    /// <summary>Stands a template's objects in the room.</summary>
    public Entity Add(Template template, Vector2 place) => Entity.AddAt(template, place);

    private void DrawMap()
    {
        var drawing = Entity.Ensure(RoomLayout.MapDrawing, "Map drawing");
        for (int i = 0; i <= BlankIcons; i++)
            drawing.AddChild(new Entity("Icon") { Layer = Layers.Map }).Add(new SpriteRenderer { SortingOrder = 3 });
        Fight.cheatTeleporter = drawing[MapDrawingLayout.Landing];
        Fight.cheatTeleporter.Add<ArrivalPlace>();
        drawing[MapDrawingLayout.Icon].LocalPosition = Plan.FloorRects.Aggregate((all, area) => all.Union(area)).Centre;

        var floor = drawing.Ensure(MapDrawingLayout.Floor, "Floor");
        (floor.Tag, floor.Layer, floor.Active) = (Tags.GroundMap, Layers.Map, IsStart);
        floor.Add<SpriteRenderer>();
        floor.AddMapRoom(Plan, Color.White);
        drawing.Ensure(MapDrawingLayout.Last);
        drawing.Add(new SendToMapList { activateAtStart = IsStart });
    }
}
