namespace Korvan.Engine;

/// <summary>A named look of a rig.</summary>
/// <param name="Name">Case matters. Parts whose ids end in "--" and this name show only under this skin.</param>
/// <param name="Sheet">Another picture to show instead of the rig's own.</param>
/// <param name="Show">Hidden parts to show.</param>
/// <param name="Hide">Parts to hide.</param>
/// <param name="Tint">Multiplies the whole figure.</param>
/// <param name="View">The view it turns the rig to.</param>
public sealed record RigSkin(
    string Name,
    string? Sheet = null,
    string[]? Show = null,
    string[]? Hide = null,
    Color? Tint = null,
    RigView? View = null
)
{
    public const string Default = "default";

    /// <summary>Flashes over whichever skin was on before it.</summary>
    public const string Hit = "HIT";

    internal bool Shows(RigPart part) =>
        Hide?.Contains(part.Id) != true
        && (
            Show?.Contains(part.Id) == true
            || (part.Variant == null ? !part.Hidden : part.Variant.Equals(Name, StringComparison.OrdinalIgnoreCase))
        );
}
