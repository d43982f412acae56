namespace Korvan.Game;

/// <summary>The time that one of Vizav's hands spends out of its portal.</summary>
public sealed class _Sc_TimeInPortal : Component
{
    [Unbuilt]
    public void DesactivateHand(bool isInstantaneous) { }
}
