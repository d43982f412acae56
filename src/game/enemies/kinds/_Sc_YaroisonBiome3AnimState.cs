namespace Korvan.Game;

/// <summary>The animation states of the Yaroison of the third biome. It sits on the skeleton.</summary>
public sealed class _Sc_YaroisonBiome3AnimState()
    : StateDriver("idle", "stun", "startup", "shooting", "recover", "walking");
