namespace Korvan.Game;

/// <summary>The effects of Virivavo's change of phase.</summary>
public sealed class _Sc_VirivavoTransfoFeedback : Component
{
    [Unbuilt]
    public void manualStart() { }
}
