namespace Korvan.Tools;

public sealed partial class Host
{
    /// <summary>The player's hands. The next frame sees what they did.</summary>
    public ScriptedInput Input { get; } = new();
}
