namespace Korvan.Content;

/// <summary>What the generator places: a room's scenery and walls, which then load the room's content.</summary>
public static class Tiles
{
    private static readonly _Sc_simpleAudioEvent[] Ambiences =
    [
        Sounds.CourtAmbience,
        Sounds.FoundryAmbience,
        Sounds.ArchiveAmbience,
        Sounds.StarAmbience,
    ];

    public static string AddressOf(RoomPlan plan) => $"Rooms/{plan.Name}";

    public static TileKind Of(RoomPlan plan) => new(plan.Map, placed => Build(plan, placed.OpenDoorways));

    private static Entity Build(RoomPlan plan, IReadOnlyList<Doorway> open)
    {
        bool secret = plan.Kind == RoomKind.Secret;
        var tile = new Entity(plan.Name) { Tag = Tags.Room };
        tile.Add(new _Sc_GetTileDepth { Content = AddressOf(plan), varaintesTable = Roster.Caps(plan.Kit.Biome) });

        var dressing = tile.AddChild("Dressing");
        dressing.AddChild("Groups");
        List<Vector2> ledges = [];
        var scenery = dressing.AddChild(RoomScenery.Build(plan, open, ledges.Add));
        scenery.Add(new RoomVeil(plan.Map.Footprint));
        WarningClip.AddTo(scenery, plan.Map);
        var decoration = dressing.Ensure(TileLayout.Decoration, "Decoration");
        ledges.ForEach(ledge => Machinery.AddTo(decoration, plan, ledge));
        dressing.Ensure(TileLayout.Lights, "Lights");
        dressing.Active = !secret;

        // The room controller arrives with the content and takes its place before this.
        var culling = tile.AddChild("Culling").AsZone(plan.Map.Footprint, Layers.CullingZone);
        culling.Require<BoxCollider>().Enabled = !secret;
        culling.Add(new _Sc_CullingRoom { isSecret = secret });
        culling.Add<_Sc_CustomParticleCullingTrigger>();
        culling.AddAmbience(Ambiences[plan.Kit.Biome]);
        culling.AddChild(RoomSolids.Build(plan, open));
        return tile;
    }
}
