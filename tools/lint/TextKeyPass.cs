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

    /// <summary>The keys that the labels and speakers of a tree hold, shown or not, and that no table has.</summary>
    public static IEnumerable<string> MissingUnder(Entity root, string place) =>
        Missing(root.GetAllInChildren<Component>(includeInactive: true).SelectMany(KeysOf), place);

    private static IEnumerable<string> KeysOf(object? holder) =>
        holder switch
        {
            _Sc_LoadTextlanguage text => text.key == _Sc_LoadTextlanguage.NoKey ? [] : [text.key],
            _Sc_tutorialBoxTrigger tip => [tip.titleText, tip.tipsText],
            dialogueData dialogue => dialogue.conversationBlock,
            pnjData { pnjName.Length: > 0 } speaker => [speaker.pnjName],
            Component component => component
                .GetType()
                .GetFields()
                .Where(field => field.FieldType == typeof(dialogueData) || field.FieldType == typeof(pnjData))
                .SelectMany(field => KeysOf(field.GetValue(component))),
            _ => [],
        };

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
