namespace Korvan.Tools;

/// <summary>
/// Plays the screens and reports unknown keys, and texts that outgrow their room in some
/// language. A label that shows one text of a <see cref="TextFamilies">family</see> is tried with all of them.
/// </summary>
public sealed class ScreenTextPass : ILintPass
{
    /// <summary>How far, in its own units, a text may stand out of a rectangle.</summary>
    private const float Slack = 2;

    private static readonly string[] Screens =
    [
        .. "title loading main-menu options save-slots save-details pause toast map curtain credits".Split(' '),
        .. "recap chip-tooltip chip-removal chip-inventory recap-korvan recap-settings".Split(' '),
        .. "hud hud-banner hud-tip boss-bar shop item-card ability-pickups reload-bench weapon-upgrade".Split(' '),
        .. "level-up-branches level-up end-of-run end-of-run-details reward reward-upgrade".Split(' '),
        .. "robot-selection robot-upgrade speech tutorial tutorial-dialogue tutorial-tip shop-room".Split(' '),
        "special-cursed-items",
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
            foreach (var text in Scene.All<_Sc_LoadTextlanguage>().Where(text => Texts.Has(text.key)))
            {
                var untried = families.Where(family =>
                    family.Value.Contains(text.key) && tried.Add((family.Key, text.Entity.Path))
                );
                string[] keys = [.. untried.SelectMany(family => family.Value)];
                foreach (string misfit in Misfits(text, keys))
                    yield return misfit;
            }
        }
        foreach (string family in families.Keys.Except(tried.Select(pair => pair.Family)))
            yield return $"no screen shows the {family}, so their fit is unknown";
    }

    /// <summary>Tries a label's own text, and those of other keys, in every language, and leaves it as it was.</summary>
    public static List<string> Misfits(_Sc_LoadTextlanguage text, IEnumerable<string> otherKeys)
    {
        var misfits = new List<string>();
        if (text.textToSet is not { Text.Length: > 0 } label || Canvas.Of(label.Entity) is not { } canvas)
            return misfits;

        string shown = label.Text;
        string own = Texts.Get(text.key);
        var frames = FramesOf(label.Entity).Where(frame => Holds(frame, label)).ToList();
        foreach (string key in otherKeys.Append(text.key).Distinct().Where(Texts.Has))
        foreach (var (index, language) in Texts.LanguageTags.Index())
        {
            string words = Texts.Get(key, index + Texts.English);
            label.Text = shown.Contains(own) ? shown.Replace(own, words) : words;
            UiLayout.Rebuild(canvas.Entity);
            if (!label.Fits)
                misfits.Add($"{key} does not fit {label.Entity.Path} in {language}");
            else if (frames.Find(frame => !Holds(frame, label)) is { } outgrown)
                misfits.Add($"{key} stands out of {outgrown.Entity.Path} in {language}");
        }
        label.Text = shown;
        UiLayout.Rebuild(canvas.Entity);
        return misfits;
    }

    /// <summary>A label that is as large as its text always fits itself, but may outgrow the rectangles around it.</summary>
    private static IEnumerable<UiRect> FramesOf(Entity entity)
    {
        for (var above = entity.Parent; above != null; above = above.Parent)
            if (above.Get<UiRect>() is { } frame)
                yield return frame;
    }

    private static bool Holds(UiRect frame, Label label) =>
        frame
            .Area.Grown(Slack)
            .Transformed(frame.Entity.WorldMatrix)
            .Contains(label.Entity.Require<UiRect>().Area.Transformed(label.Entity.WorldMatrix));
}
