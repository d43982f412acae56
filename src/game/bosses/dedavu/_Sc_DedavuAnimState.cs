namespace Korvan.Game;

/// <summary>Dedavu's animation states, whose names its template chooses.</summary>
public sealed class _Sc_DedavuAnimState(params string[] stateList) : BossDriver(stateList);
