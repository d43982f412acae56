namespace Korvan.Game;

/// <summary>The three mages who summon Vored.</summary>
public sealed class _Sc_DharuMageManager : Component
{
    [Unbuilt]
    public void manualStart() { }

    [Unbuilt]
    public void resetMages() { }
}
