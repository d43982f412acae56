namespace Korvan.Game;

/// <summary>The exit portal of a swallowed shot.</summary>
public sealed class _Sc_PortalVeruvuOut : Component
{
    [Unbuilt]
    public void instantiateAttk() { }
}
