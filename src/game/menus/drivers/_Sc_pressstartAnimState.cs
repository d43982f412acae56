namespace Korvan.Game;

/// <summary>The title prompt's looks: 0 waiting, 1 started.</summary>
public sealed class _Sc_pressstartAnimState() : StateDriver("idle", "start");
