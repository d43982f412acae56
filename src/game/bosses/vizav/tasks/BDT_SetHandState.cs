namespace Korvan.Game;

/// <summary>Sets the animation state of the portal of one of Vizav's hands.</summary>
public sealed class BDT_SetHandState : DriverTask<_Sc_zavuvizPortalAnimState>;
