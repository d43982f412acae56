namespace Korvan.Game;

/// <summary>Forces a full collection.</summary>
public sealed class _Sc_ManualGarbageCollector : Component
{
    public void CollectGarbage() => GC.Collect();
}
