namespace Korvan.Game;

/// <summary>The looks of a save slot's panel: 0 closing, 1 opening, 2 at rest.</summary>
public sealed class _Sc_SaveFileAnimState() : StateDriver("close", "open", "idle")
{
    public void backToIdle(int nextState, float seconds) => RunAfter(seconds, () => setState(nextState));
}
