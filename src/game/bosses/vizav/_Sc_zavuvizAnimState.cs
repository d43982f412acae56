namespace Korvan.Game;

/// <summary>The animation states of Vizav's older form.</summary>
public sealed class _Sc_zavuvizAnimState : Component
{
    [Unbuilt]
    public void changeHitBool(bool hit) { }
}
