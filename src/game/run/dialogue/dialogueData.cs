namespace Korvan.Game;

/// <summary>A conversation: the text keys of its lines.</summary>
public sealed class dialogueData(params string[] lines)
{
    public List<string> conversationBlock = [.. lines];

    /// <summary>The lines whose keys are this one followed by 1, 2 and so on.</summary>
    public static dialogueData Numbered(string key, int lines) =>
        new([.. Enumerable.Range(1, lines).Select(line => $"{key}{line}")]);
}
