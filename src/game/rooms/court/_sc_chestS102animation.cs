namespace Korvan.Game;

/// <summary>Animates the chest that is won against a countdown.</summary>
public sealed class _sc_chestS102animation : SetPieceDriver
{
    private const float PulseSeconds = 0.5f;

    public void chestActivation() => Pulse("activation", PulseSeconds);

    public void chestResetIdle() => Pulse("resetIdle", PulseSeconds);
}
