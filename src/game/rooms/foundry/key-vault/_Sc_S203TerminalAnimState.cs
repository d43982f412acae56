namespace Korvan.Game;

/// <summary>Shows how many keys the vault's terminal has taken.</summary>
public sealed class _Sc_S203TerminalAnimState()
    : MachineDriver("idle 01", "active 01", "idle 02", "active 02", "idle 03", "active 03", "idle 04")
{
    public const int Keyholes = 3;
    public const float StepSeconds = 0.833f;

    public void ShowKeysLeft(int keys) => setstate(2 * (Keyholes - keys) - 1);

    /// <summary>Each odd state is a key going in, and is followed by the rest after it.</summary>
    protected override (int State, float Seconds)? FollowUp(int state) =>
        state % 2 == 1 ? (state + 1, StepSeconds) : null;
}
