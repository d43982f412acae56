namespace Korvan.Game;

/// <summary>Shows and hides the minimap.</summary>
public sealed class _Sc_CanvasMiniMapHudAnim : HudGroupDriver<_Sc_CanvasMiniMapHudAnim>;
