namespace Korvan.Game;

/// <summary>Shows and hides the run clock's panel.</summary>
public sealed class _Sc_ChronometreHudAnimator : HudGroupDriver<_Sc_ChronometreHudAnimator>;
