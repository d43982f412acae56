namespace Korvan.Game;

/// <summary>A conversation: the text keys of its lines.</summary>
public sealed class dialogueData(params string[] lines)
{
    public List<string> conversationBlock = [.. lines];
}
