/*
 * Plans a biome's dungeon for 200 seeds, without loading any of them, and checks that each special
 * room occurs at least once and that the number per dungeon takes just the expected values.
 */
namespace Korvan.Tests;

/// <summary>How special rooms turn up in dungeons.</summary>
public sealed class SpecialRoomFlowTests
{
    private const int Seeds = 200;

    [Theory]
    [InlineData(0, 10, new[] { 2, 3 })]
    [InlineData(1, 10, new[] { 3 })]
    [InlineData(2, 5, new[] { 2, 3 })]
    public void EverySpecialRoomTurnsUpAndADungeonHoldsTwoOrThree(int biome, int rooms, int[] held)
    {
        using var host = new Host();
        var kit = BiomeKit.All[biome];
        var flow = Resources.Load<DungeonFlow>(Flows.AddressOf(kit))!;
        var specials = RoomPlans.Of(kit, RoomKind.Special).Select(plan => plan.Name).ToList();
        var limits = Rect.Around(Vector2.Zero, new DungeonGenerator().LimitsSize);
        var names = new Dictionary<TileKind, string>();
        // Reading a name means building the tile, so it is done once per kind and kept.
        string NameOf(PlacedTile tile) =>
            names.GetValueOrDefault(tile.Kind) ?? (names[tile.Kind] = tile.Kind.Build(tile).Name);

        // Seeds for which TryPlan returns null are dropped by OfType.
        var dungeons = Enumerable
            .Range(1, Seeds)
            .Select(seed => DungeonLayout.TryPlan(flow, limits, allowRepeats: false, seed))
            .OfType<DungeonLayout>()
            .Select(layout => layout.Tiles.Select(tile => NameOf(tile)).Where(specials.Contains).ToList())
            .ToList();

        Assert.Equal(rooms, specials.Count);
        Assert.Empty(specials.Except(dungeons.SelectMany(met => met)));
        // Distinct counts in rising order: 2, 3 demands that both occur and nothing else does.
        Assert.Equal(held, dungeons.Select(met => met.Count).Distinct().Order());
    }
}
