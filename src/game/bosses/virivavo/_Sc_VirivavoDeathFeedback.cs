namespace Korvan.Game;

/// <summary>The effects of Virivavo's death.</summary>
public sealed class _Sc_VirivavoDeathFeedback : Component
{
    [Unbuilt]
    public void manualStart() { }
}
