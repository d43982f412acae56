namespace Korvan.Content;

public sealed partial record BiomeKit
{
    public static BiomeKit Court { get; } = new("court")
    {
        Ambient = Color.Hex(0x4c5664),
        Daylight = Color.Hex(0xa89c68, 0.58f),
        LampLight = Color.Hex(0xff7418),
        Joint = Color.Hex(0x2e4554),
        Depths = Color.Hex(0x1d6674),
        DepthsLight = Color.Hex(0x30b0c0, 0.3f),
        Shafts = Color.Hex(0xd8f0c8, 0.12f),
        RunningBond = true,
        Lamp = "props/torch",
        Brazier = "props/brazier",
        Column = "props/column",
        Landmark = "court/statue",
        WallFeatures = ["court/wall-idol", "court/wall-machine", "court/wall-pipe"],
        Hanging = "court/vines",
        Patch = "court/moss",
        Tuft = "court/grass",
        Clump = "court/fern",
        Breakables = ["props/urn", "props/urn", "props/crate"],
    };

    public static BiomeKit Foundry { get; } = new("foundry")
    {
        Ambient = Color.Hex(0x5c5664),
        Daylight = Color.Hex(0xa89078, 0.55f),
        LampLight = Color.Hex(0xff8428),
        Joint = Color.Hex(0x2e252b),
        Depths = Color.Hex(0xb04c1c),
        DepthsLight = Color.Hex(0xff8428, 0.36f),
        RunningBond = true,
        WallFeatures = ["foundry/wall-furnace", "foundry/wall-fan", "foundry/wall-pipes"],
        Hanging = "foundry/chains",
        Patch = "foundry/soot",
        Tuft = "foundry/cinders",
        Clump = "foundry/coal",
        Breakables = ["foundry/mould", "foundry/ingots", "props/crate"],
    };

    public static BiomeKit Archive { get; } = new("archive")
    {
        Ambient = Color.Hex(0x484c62),
        Daylight = Color.Hex(0x98987c, 0.42f),
        LampLight = Color.Hex(0x70b0ff, 0.75f),
        Joint = Color.Hex(0x35446e),
        Depths = Color.Hex(0x161c48),
        DepthsLight = Color.Hex(0x70b0ff, 0.1f),
        Shafts = Color.Hex(0xcfe4ff, 0.11f),
        WallFeatures = ["archive/wall-shelves", "archive/wall-window", "archive/wall-clock"],
        Hanging = "archive/icicles",
        Patch = "archive/drift",
        Tuft = "archive/rime",
        Clump = "archive/crystals",
        Breakables = ["archive/books", "archive/scrolls"],
    };

    public static BiomeKit Engine { get; } = new("engine")
    {
        Ambient = Color.Hex(0x64627a),
        Daylight = Color.Hex(0xa8a088, 0.6f),
        LampLight = Color.Hex(0xa898e8),
        Joint = Color.Hex(0x211c3c),
        Depths = Color.Hex(0x0c0826),
        DepthsLight = Color.Hex(0xa898e8, 0.2f),
        WallFeatures = ["engine/wall-window", "engine/wall-dial", "engine/wall-coils"],
        Hanging = "engine/pendants",
        Patch = "engine/stardust",
        Tuft = "engine/sprout",
        Clump = "engine/geode",
        Breakables = ["engine/globe", "engine/casket"],
    };

    /// <summary>By biome index.</summary>
    public static IReadOnlyList<BiomeKit> All { get; } = [Court, Foundry, Archive, Engine];
}
