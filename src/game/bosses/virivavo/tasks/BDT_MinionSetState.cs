namespace Korvan.Game;

/// <summary>Sets the animation state of one of Virivavo's minions.</summary>
public sealed class BDT_MinionSetState : DriverTask<_Sc_VirivavoMinionAnimState>;
