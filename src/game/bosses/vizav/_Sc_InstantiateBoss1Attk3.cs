namespace Korvan.Game;

/// <summary>Creates and times the first boss's third attack.</summary>
public sealed class _Sc_InstantiateBoss1Attk3 : Component
{
    public bool timeOver;

    [Unbuilt]
    public void instantiateAttk3() { }
}
