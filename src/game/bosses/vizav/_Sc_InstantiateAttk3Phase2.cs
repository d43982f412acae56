namespace Korvan.Game;

/// <summary>Creates the second phase's form of the first boss's third attack.</summary>
public sealed class _Sc_InstantiateAttk3Phase2 : Component
{
    [Unbuilt]
    public void instantiateAttk3() { }
}
