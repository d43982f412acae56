namespace Korvan.Tools;

/// <summary>
/// Plays the screens and reports unknown keys, and texts that outgrow their room in some
/// language. A label that shows one text of a <see cref="TextFamilies">family</see> is tried with all of them.
/// </summary>
public sealed class ScreenTextPass : ILintPass
{
    /// <summary>How far, in its own units, a text may stand out of a rectangle.</summary>
    private const float Slack = 2;

    /// <summary>A text that has to shrink below this, some 11 pixels in the smallest window, does not count as fitting.</summary>
    private const float SmallestReadable = 17;

    private static readonly string[] Screens =
    [
        .. "title loading main-menu about options save-slots save-details pause toast map curtain credits".Split(' '),
        .. "recap passive-tooltip chip-tooltip chip-removal chip-inventory recap-korvan recap-settings".Split(' '),
        .. "hud hud-tip hud-banner boss-bar shop item-card ability-pickups reload-bench".Split(' '),
        .. "level-up-branches level-up end-of-run end-of-run-won end-of-run-details reward reward-upgrade".Split(' '),
        .. "robot-selection robot-upgrade speech tutorial tutorial-dialogue tutorial-tip shop-room".Split(' '),
        .. "quit-question save-copy save-delete hud-touch hud-korvan speech-ending tutorial-board".Split(' '),
        .. "special-cursed-items chip-copier reward-room vending-machine weapon-upgrade weapon-upgrade-done".Split(' '),
    ];

    public IEnumerable<string> Problems()
    {
        var tried = new HashSet<(string Family, string Label)>();
        IReadOnlyDictionary<string, string[]> families = null!;
        foreach (string screen in Screens)
        {
            using var host = new Host();
            families ??= TextFamilies.All();
            Scenarios.ByName[screen](host);
            foreach (string missing in Scene.Roots.ToArray().SelectMany(root => TextKeyPass.MissingUnder(root, screen)))
                yield return missing;
            foreach (var label in Scene.All<Label>())
            {
                if (KeyOf(label, families) is not { } key)
                    continue;
                var untried = families.Where(family =>
                    family.Value.Contains(key) && tried.Add((family.Key, label.Entity.Path))
                );
                foreach (string misfit in Misfits(label, key, [.. untried.SelectMany(family => family.Value)]))
                    yield return misfit;
            }
        }
        foreach (string family in families.Keys.Except(tried.Select(pair => pair.Family)))
            yield return $"no screen shows the {family}, so their fit is unknown";
    }

    /// <summary>Tries a label's own text, and those of other keys, in every language, and leaves it as it was.</summary>
    public static List<string> Misfits(Label label, string ownKey, string[] otherKeys)
    {
        var misfits = new List<string>();
        if (label.Text.Length == 0 || Canvas.Of(label.Entity) is not { } canvas)
            return misfits;

        string shown = label.Text;
        string own = Texts.Get(ownKey);
        var nests = NestsAround(label.Entity).Where(nest => nest.Holds).ToList();
        foreach (string key in otherKeys.Append(ownKey).Distinct().Where(Texts.Has))
        foreach (var (index, language) in Texts.LanguageTags.Index())
        {
            string words = Texts.Get(key, index + Texts.English);
            Show(shown.Contains(own) ? shown.Replace(own, words) : words);
            if (!label.Fits)
                misfits.Add($"{key} does not fit {label.Entity.Path} in {language}");
            else if (label.ShownSize < Math.Min(label.FontSize, SmallestReadable))
                misfits.Add($"{key} shrinks to {label.ShownSize:0} in {label.Entity.Path} in {language}");
            else if (nests.Find(nest => !nest.Holds) is { } outgrown)
                misfits.Add($"{key} stands out of {outgrown.Outer.Entity.Path} in {language}");
        }
        Show(shown);
        return misfits;

        void Show(string text)
        {
            label.Text = text;
            // The canvas leaves out whatever is hidden at the moment.
            UiLayout.Rebuild(label.Entity);
            UiLayout.Rebuild(canvas.Entity);
        }
    }

    /// <summary>The key that a label follows or, where a rule wrote the text into it, the key of that text.</summary>
    private static string? KeyOf(Label label, IReadOnlyDictionary<string, string[]> families) =>
        label.Entity.Get<_Sc_LoadTextlanguage>() is { } text && Texts.Has(text.key)
            ? text.key
            : families
                .Values.SelectMany(keys => keys)
                .FirstOrDefault(key => Texts.Has(key) && Texts.Get(key) == label.Text);

    /// <summary>A label as large as its text always fits itself, but it or its row may outgrow what is around them.</summary>
    private static IEnumerable<Nest> NestsAround(Entity label)
    {
        var rects = new List<UiRect>();
        for (var entity = label; entity != null; entity = entity.Parent)
            if (entity.Get<UiRect>() is { } rect)
                rects.Add(rect);
        return rects.SelectMany((inner, depth) => rects.Skip(depth + 1).Select(outer => new Nest(inner, outer)));
    }

    /// <summary>A rectangle and the one that it should stay within.</summary>
    private sealed record Nest(UiRect Inner, UiRect Outer)
    {
        public bool Holds =>
            Outer
                .Area.Grown(Slack)
                .Transformed(Outer.Entity.WorldMatrix)
                .Contains(Inner.Area.Transformed(Inner.Entity.WorldMatrix));
    }
}
