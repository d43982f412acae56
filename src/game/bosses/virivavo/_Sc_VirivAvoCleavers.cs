namespace Korvan.Game;

/// <summary>Virivavo's cleaver strikes.</summary>
public sealed class _Sc_VirivAvoCleavers : Component
{
    [Unbuilt]
    public void ManualStart(bool goDouble) { }
}
