namespace Korvan.Game;

/// <summary>Marks the place where the camera pulls back for a boss.</summary>
public sealed class BDT_callBossCamDezoom : Component;
