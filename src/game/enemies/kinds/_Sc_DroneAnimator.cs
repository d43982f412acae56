namespace Korvan.Game;

/// <summary>The drone's animation states.</summary>
public sealed class _Sc_DroneAnimator()
    : StateDriver("idle", "tirStartUp", "tirActive", "turretStartUp", "turretLoop", "turretReceovery", "Stun");
