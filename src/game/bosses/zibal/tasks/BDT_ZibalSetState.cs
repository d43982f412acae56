namespace Korvan.Game;

/// <summary>Sets Zibal's animation state.</summary>
public sealed class BDT_ZibalSetState : DriverTask<_Sc_zibalAnimState>;
