namespace Korvan.Game;

/// <summary>Closes the stone hand.</summary>
public sealed class _Sc_ldoHandAnim_S103 : SetPieceDriver
{
    public void launchClose() => Raise("close", 0.25f, resetClose);

    private void resetClose() => myAnimator.SetBool("close", false);
}
