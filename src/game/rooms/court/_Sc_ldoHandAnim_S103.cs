namespace Korvan.Game;

/// <summary>Closes the stone hand.</summary>
public sealed class _Sc_ldoHandAnim_S103 : SetPieceDriver
{
    public void launchClose() => Pulse("close", 0.25f);
}
