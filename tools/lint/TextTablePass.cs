/*
 * Walks through each text table and splits its lines at '@' into a key and one cell for each
 * language. FaultOf then names the first thing wrong with the cells. The places of the keys are
 * shared by the whole run, so a key repeated in another table is found as well.
 */
using System.Text.RegularExpressions;

namespace Korvan.Tools;

/// <summary>Reports lines of the text tables that lack a language, repeat a key or lose mark-up or a number in translation.</summary>
public sealed partial class TextTablePass : ILintPass
{
    private static readonly int CellsInALine = 1 + Texts.LanguageTags.Count;

    public IEnumerable<string> Problems() => ProblemsOf(textDatas.All);

    public static IEnumerable<string> ProblemsOf(IEnumerable<textDatas> tables)
    {
        var places = new Dictionary<string, string>();
        foreach (var table in tables)
        {
            if (table.datas[^1].Length > 0)
                yield return $"{table.Name}:{table.datas.Count}: the last line is never read; end it with a line feed";

            // Skips the first line, and the last one, which is handled above.
            for (int line = 1; line < table.datas.Count - 1; line++)
            {
                string[] cells = table.datas[line].Split('@');
                string place = $"{table.Name}:{line + 1}";
                // A failed TryAdd leaves the earlier entry alone, so each repeat is reported
                // against the first place.
                if (!places.TryAdd(cells[0], place))
                    yield return $"{place}: {cells[0]} already stands at {places[cells[0]]}";
                if (FaultOf(cells) is { } fault)
                    yield return $"{place}: {cells[0]} {fault}";
            }
        }
    }

    private static string? FaultOf(string[] cells)
    {
        // The tests below pick and pair cells by language, so the count has to be right first.
        if (cells.Length != CellsInALine)
            return $"has {cells.Length} cells, not {CellsInALine}";
        if (cells.Any(string.IsNullOrWhiteSpace))
            return "has an empty cell";
        if (cells.Skip(1).Select(MarkupOf).Distinct().Count() > 1)
            return "has different tags or line breaks in different languages";
        // Except compares sets, so an English number must turn up at least once, while an extra
        // number in the translation passes.
        foreach (var (language, text) in Texts.LanguageTags.Zip(cells.Skip(1)))
            if (NumbersOf(cells[Texts.English]).Except(NumbersOf(text)).FirstOrDefault() is { } number)
                return $"lacks the number {number} in {language}";
        return null;
    }

    /// <summary>The numbers that the player reads, with a point where a language writes a decimal comma.</summary>
    private static IEnumerable<string> NumbersOf(string text) =>
        Number().Matches(TagOrLineBreak().Replace(text, " ")).Select(match => match.Value.Replace(',', '.'));

    /// <summary>
    /// Sorted, so that a translation may move its tags about.
    /// </summary>
    private static string MarkupOf(string text) =>
        string.Concat(TagOrLineBreak().Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal));

    /// <summary>
    /// The second half matches a backslash followed by the letter n, not a real line feed.
    /// </summary>
    [GeneratedRegex(@"<[^>]*>|\\n")]
    private static partial Regex TagOrLineBreak();

    [GeneratedRegex("[0-9]+([.,][0-9]+)?")]
    private static partial Regex Number();
}
