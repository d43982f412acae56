namespace Korvan.Game;

/// <summary>The effects of a mini-boss's arrival and death.</summary>
public sealed class _Sc_miniBossDeathFeedBack : Component
{
    [Unbuilt]
    public void manualStart(bool death) { }
}
