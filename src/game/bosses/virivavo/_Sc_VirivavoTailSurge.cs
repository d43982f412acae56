namespace Korvan.Game;

/// <summary>Virivavo's tail, surging from the ground on a hit box.</summary>
public sealed class _Sc_VirivavoTailSurge : Component
{
    [Unbuilt]
    public void manualStart(bool isLast) { }
}
