/*
 * Places hazards and props where the plan's markers ask for them. Spikes, fixed turrets and
 * patrols are gathered under one parent for a single trap system, while sweeping turrets, plates
 * and crystals stand directly in the room. Barrels and breakables follow their markers too, but
 * plants and the court's loose slabs are scattered over a shuffled list of cells by the walls. The
 * jitter of breakables draws on Rng.Rules, the scatter of plants and slabs on Rng.Visual.
 */
namespace Korvan.Content;

public sealed partial class Room
{
    /// <summary>Fixed spikes rise one after another within this many seconds.</summary>
    private const float SpikeRipple = 0.35f;

    private const int Plants = 5;
    private const int LooseSlabs = 3;

    private static readonly (Marker Marker, float Angle)[] FixedTurrets =
    [
        (Marker.TurretEast, 0),
        (Marker.TurretNorth, 90),
        (Marker.TurretWest, 180),
        (Marker.TurretSouth, 270),
    ];

    /// <summary>The group of the room's spikes, fixed turrets and patrols, if it has any.</summary>
    public _Sc_TrapActivationSystem? Traps { get; private set; }

    private void AddHazards()
    {
        // Stays detached until it is known to hold something. A room with none of these hazards
        // gets no group, and Traps stays null.
        var hazards = new Entity("Hazards");
        // Only the first spike of each marker is heard. Four fixed spikes get lags of 0, 0.0875,
        // 0.175 and 0.2625 seconds; looping ones all get 0.
        foreach (
            var (marker, looping) in (ReadOnlySpan<(Marker, bool)>)
                [(Marker.LoopingSpikes, true), (Marker.FixedSpikes, false)]
        )
        foreach (var (index, place) in Plan[marker].Index())
            hazards.AddAt(
                Hazards.Spikes(looping, heard: index == 0, lag: looping ? 0 : SpikeRipple * index / Plan[marker].Count),
                place
            );
        foreach (var (marker, angle) in FixedTurrets)
        foreach (var place in Plan[marker])
            hazards.AddAt(Turrets.Fixed(angle), place);
        // A patrol needs two points to move between, so a track with a single one is skipped. The
        // track carries the places itself, hence the zero offset.
        foreach (var track in (ReadOnlySpan<Marker>)[Marker.FirstTrack, Marker.SecondTrack])
            if (Plan[track].Count > 1)
                hazards.AddAt(Hazards.Patrol(Plan.Track(track), armed: track == Marker.SecondTrack), Vector2.Zero);
        if (hazards.ChildCount > 0)
        {
            var group = Entity.Ensure(RoomLayout.Traps, "Traps");
            Traps = group.Add(
                new _Sc_TrapActivationSystem
                {
                    isActive = true,
                    isS106Linked = false,
                    trapParent = group.AddChild(hazards),
                }
            );
        }

        // The query adds the turrets as it runs, so ToList makes it run exactly once. It must come
        // before the plates, which all share this list.
        var sweepers = Plan[Marker.SweepingTurret]
            .Select(place =>
                Add(Plan.Kit == BiomeKit.Engine ? Turrets.Stuttering : Turrets.Sweeping, place)
                    .GetInChildren<_Sc_LdoEnmAttkLoop>()!
            )
            .ToList();
        foreach (var place in Plan[Marker.SilencingZone])
            Add(Turrets.SilencingPlate, place).Require<_sc_TriggerDesactivateTourelles>()._ldoList = sweepers;
        foreach (var place in Plan[Marker.AbsorbingCrystal])
            Add(Turrets.Crystal, place);
    }

    private void AddProps()
    {
        foreach (var place in Plan[Marker.Barrel])
            Dressing.AddAt(Hazards.Barrel, place);
        foreach (var place in Plan[Marker.Breakable])
            Dressing.AddAt(Breakables.For(Biome), place + Rng.Rules.InDisc() * 0.8f);

        var map = Plan.Map;
        // Among a cell and its neighbours a straight wall accounts for 3, so more than 3 asks for
        // a corner or a nook.
        var edges = map
            .Cells.Where(cell =>
                Plan.IsBare(cell)
                && Plan.IsClearOfFurniture(cell)
                && cell.Around(1, 1).Count(near => map.TerrainAt(near) == Terrain.Wall) > 3
            )
            .ToList();
        Rng.Visual.Shuffle(edges);
        var plants = Dressing.AddChild("Plants");
        plants.Add<_Sc_plantsCulling>();
        foreach (var cell in edges.Take(Plants))
            plants.AddAt(Furniture.Plant(Plan.Kit), map.CentreOf(cell) + Rng.Visual.InDisc());
        // Slabs come from the far end of the shuffled list: with at least 8 cells, 5 for plants
        // and 3 for slabs, no cell gets both.
        if (Plan.Kit == BiomeKit.Court)
            foreach (var cell in edges.TakeLast(LooseSlabs))
                AddLooseSlab(map.CentreOf(cell));
    }

    /// <summary>Bare, or green with algae: without its red.</summary>
    private void AddLooseSlab(Vector2 place)
    {
        var slab = Dressing.AddChild("Loose slab", place);
        slab.Add(
            new SpriteRenderer
            {
                Sprite = Plan.Kit["rubble"],
                Color = new(1, 0.9f, 0.75f),
                SortingLayer = SortingLayer.Floor,
                SortingOrder = 10,
            }
        );
        slab.Add(new _Sc_RandomColuersDalles { randomRmax = 2 });
    }
}
