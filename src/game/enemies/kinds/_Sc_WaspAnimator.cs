namespace Korvan.Game;

/// <summary>The wasp's animation states.</summary>
public sealed class _Sc_WaspAnimator() : StateDriver("idle", "walking", "stun", "shooting");
