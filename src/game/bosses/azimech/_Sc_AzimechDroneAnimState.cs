namespace Korvan.Game;

/// <summary>The animation states of one of Azimech's drones.</summary>
public sealed class _Sc_AzimechDroneAnimState() : BossDriver("idle", "attack", "stun")
{
    protected override bool ClearsOnUnknownState => true;
}
