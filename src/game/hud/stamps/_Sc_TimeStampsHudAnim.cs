namespace Korvan.Game;

/// <summary>Shows and hides the panel of time stamps.</summary>
public sealed class _Sc_TimeStampsHudAnim : HudGroupDriver<_Sc_TimeStampsHudAnim>;
