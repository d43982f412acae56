namespace Korvan.Content;

public sealed partial record BiomeKit
{
    public static BiomeKit Court { get; } =
        new("court")
        {
            Haze = Color.Hex(0x0c2438, 0.17f),
            Dusk = 0.62f,
            Sunlight = Color.Hex(0xffd878),
            Sunrise = Color.Hex(0xff5410),
            Sheen = Color.Hex(0x20a0c0, 0.25f),
            Ambient = Color.Hex(0x505868),
            Daylight = Color.Hex(0xa89c68, 0.3f),
            LampLight = Color.Hex(0xff7418),
            Motes = Color.Hex(0xd8f0a0, 0.5f),
            DepthsLight = Color.Hex(0x50b0a0, 0.11f),
            Shafts = Color.Hex(0xf8f0a8, 0.13f),
            RunningBond = true,
            IsOvergrown = true,
            Lamp = "props/torch",
            Brazier = "props/brazier",
            Column = "props/column",
            Landmark = "court/statue",
            WallFeatures =
            [
                "court/wall-idol",
                "court/wall-machine",
                "court/wall-pipe",
                "court/wall-spout",
                "court/wall-sun",
            ],
            Hanging = "court/vines",
            Patch = "court/moss",
            Tuft = "court/grass",
            Clumps = ["court/fern"],
            Breakables = ["props/urn", "props/urn", "props/crate"],
        };

    public static BiomeKit Foundry { get; } =
        new("foundry")
        {
            Ambient = Color.Hex(0x585664),
            Daylight = Color.Hex(0xb0a090, 0.58f),
            Haze = Color.Hex(0x24162a, 0.18f),
            Dusk = 0.58f,
            Sunlight = Color.Hex(0xffa850),
            Sunrise = Color.Hex(0xff7018),
            Sheen = Color.Hex(0x2890e0, 0.5f),
            LampLight = Color.Hex(0xff8428),
            Motes = Color.Hex(0xff9a2e, 0.7f),
            MoteRise = 2.5f,
            Shafts = Color.Hex(0xffc080, 0.11f),
            DepthsLight = Color.Hex(0xff8030, 0.26f),
            IsMolten = true,
            HasBrokenFloor = true,
            RunningBond = true,
            WallFeatures =
            [
                "foundry/wall-furnace",
                "foundry/wall-fan",
                "foundry/wall-pipes",
                "foundry/wall-tools",
                "foundry/wall-gauges",
            ],
            Hanging = "foundry/chains",
            Patch = "foundry/soot",
            Tuft = "foundry/cinders",
            Clumps = ["foundry/coal"],
            Breakables = ["foundry/mould", "foundry/ingots"],
        };

    public static BiomeKit Archive { get; } =
        new("archive")
        {
            Haze = Color.Hex(0x0e1838, 0.22f),
            Dusk = 0.7f,
            Sunlight = Color.Hex(0xffd090),
            Sunrise = Color.Hex(0xff8428),
            Sheen = Color.Hex(0x3080ff, 0.4f),
            FurnitureTint = Color.Hex(0xa0a4c8),
            Ambient = Color.Hex(0x545664),
            Daylight = Color.Hex(0xa09880, 0.4f),
            LampLight = Color.Hex(0xff8410, 0.9f),
            Motes = Color.Hex(0xe4f0ff, 0.55f),
            MoteRise = -2,
            DepthsLight = Color.Hex(0x70b0ff, 0.05f),
            HasBrokenFloor = true,
            Shafts = Color.Hex(0xcfe4ff, 0.11f),
            WallFeatures =
            [
                "archive/wall-shelves",
                "archive/wall-window",
                "archive/wall-clock",
                "archive/wall-chart",
                "archive/wall-drawers",
            ],
            Hanging = "archive/icicles",
            Patch = "archive/drift",
            Tuft = "archive/rime",
            Clumps = ["archive/crystals", "archive/crystals-low"],
            Breakables = ["archive/books", "archive/scrolls"],
        };

    public static BiomeKit Engine { get; } =
        new("engine")
        {
            Haze = Color.Hex(0x120e30, 0.1f),
            Dusk = 0.75f,
            Sunlight = Color.Hex(0xffd080),
            Sunrise = Color.Hex(0xb88a40),
            Sheen = Color.Hex(0x20c0d0, 0.4f),
            Ambient = Color.Hex(0x585858),
            Daylight = Color.Hex(0xb0b070, 0.46f),
            LampLight = Color.Hex(0xffb030),
            Motes = Color.Hex(0xffe0a0, 0.5f),
            MoteRise = 0.6f,
            Shafts = Color.Hex(0xb0d8ff, 0.09f),
            DepthsLight = Color.Hex(0xa898e8, 0.08f),
            HasBrokenFloor = true,
            WallFeatures =
            [
                "engine/wall-window",
                "engine/wall-dial",
                "engine/wall-coils",
                "engine/wall-pendulum",
                "engine/wall-moons",
            ],
            Hanging = "engine/pendants",
            Patch = "engine/stardust",
            Tuft = "engine/sprout",
            Clumps = ["engine/geode", "engine/geode-low"],
            Breakables = ["engine/globe", "engine/casket"],
        };

    public int Biome => All.Index().First(entry => entry.Item.Name == Name).Index;

    /// <summary>By biome index.</summary>
    public static IReadOnlyList<BiomeKit> All { get; } = [Court, Foundry, Archive, Engine];
}
