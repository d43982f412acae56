namespace Korvan.Tools;

/// <summary>Reports text keys that a data asset, a pooled object or a room uses and no table has.</summary>
/// <remarks>The keys of the screens are checked as <see cref="ScreenTextPass"/> plays them.</remarks>
public sealed class TextKeyPass : ILintPass
{
    public IEnumerable<string> Problems()
    {
        using var host = new Host();
        host.StartArena();
        return
        [
            .. TextFamilies.All().SelectMany(family => Missing(family.Value, family.Key)),
            .. Resources
                .Paths.ToList()
                .SelectMany(path => BuiltFrom(path).SelectMany(root => MissingUnder(root, path))),
        ];
    }

    /// <summary>The keys that the labels of a tree hold, shown or not, and that no table has.</summary>
    public static IEnumerable<string> MissingUnder(Entity root, string place) =>
        Missing(
            root.GetAllInChildren<_Sc_LoadTextlanguage>(includeInactive: true)
                .Select(text => text.key)
                .Where(key => key != _Sc_LoadTextlanguage.NoKey),
            place
        );

    private static IEnumerable<string> Missing(IEnumerable<string> keys, string place) =>
        keys.Where(key => !Texts.Has(key)).Select(key => $"{place}: no table has the key \"{key}\"");

    private static IEnumerable<Entity> BuiltFrom(string path)
    {
        if (Resources.Load<object>(path) is not Template template)
            yield break;
        var root = template.Build();
        yield return root.Get<Pooler>() is { } pool ? pool.pooledObject.Build() : root;
    }
}
