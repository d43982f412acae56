namespace Korvan.Game;

/// <summary>The lasers that ride on one of Dedavu's orbs.</summary>
public sealed class _Sc_DedavuLaserOrb : Component
{
    [Unbuilt]
    public void ManualStart(Entity bulletSent) { }

    [Unbuilt]
    public void StopLaser() { }
}
