namespace Korvan.Engine;

/// <summary>What a rig is made of: its picture, clips and skins. Many rigs can share one.</summary>
public sealed class RigData
{
    private static readonly string[] StockSkins = [RigSkin.Default, "Base", "BASE", RigSkin.Hit];

    private readonly Dictionary<string, RigClip?> clips = [];
    private readonly Dictionary<string, RigSkin?> skins = [];
    private readonly RigLayout[] views;

    /// <param name="sheet">A picture's path, or the stem of its "-side", "-front" and "-back" views.</param>
    /// <param name="motion">How it carries itself; by default this follows from its parts.</param>
    public RigData(string sheet, Motion motion = Motion.Auto)
    {
        Sheet = sheet;
        var side = ViewOr("-side", sheet);
        views = [RigLayout.Of(side), RigLayout.Of(ViewOr("-front", side)), RigLayout.Of(ViewOr("-back", side))];
        Motion = motion == Motion.Auto ? views[0].Motion : motion;

        string ViewOr(string suffix, string fallback) => Art.Exists(sheet + suffix) ? sheet + suffix : fallback;
    }

    public string Sheet { get; }

    public Motion Motion { get; }

    /// <summary>The skins declared or asked for so far.</summary>
    public IEnumerable<RigSkin> Skins => skins.Values.OfType<RigSkin>();

    /// <summary>Whether any view has a part of this id.</summary>
    public bool HasPart(string id) => views.Any(view => view.Parts.Any(part => part.Id == id));

    /// <summary>Names a move; with no duration it takes the move's usual one.</summary>
    public RigData Clip(string name, Move move, float? duration = null, float strength = 1) =>
        Clip(new RigClip(name, move, duration ?? Moves.Duration(move, Motion)) { Strength = strength });

    public RigData Clip(RigClip clip)
    {
        clips[clip.Name] = clip;
        return this;
    }

    /// <inheritdoc cref="RigSkin"/>
    public RigData Skin(
        string name,
        string? sheet = null,
        string[]? show = null,
        string[]? hide = null,
        Color? tint = null,
        RigView? view = null
    )
    {
        skins[name] = new RigSkin(name, sheet, show, hide, tint, view);
        return this;
    }

    /// <summary>The declared clip, or else the move that a word of the name stands for ("attack2", "startDash"), or null.</summary>
    public RigClip? FindClip(string name)
    {
        if (!clips.TryGetValue(name, out var clip))
            clips[name] = clip = RigWords.MoveOf(name) is { } move
                ? new RigClip(name, move, Moves.Duration(move, Motion))
                : null;
        return clip;
    }

    /// <summary>The declared skin, one that variant parts name, or one of "default", "Base", "BASE" and "HIT"; else null.</summary>
    public RigSkin? FindSkin(string name)
    {
        if (!skins.TryGetValue(name, out var skin))
            skins[name] = skin = StockSkins.Contains(name) || HasVariant(name) ? new RigSkin(name) : null;
        return skin;
    }

    internal RigLayout Layout(RigView view) => views[(int)view];

    private bool HasVariant(string name) =>
        views[0].Parts.Any(part => name.Equals(part.Variant, StringComparison.OrdinalIgnoreCase));
}
