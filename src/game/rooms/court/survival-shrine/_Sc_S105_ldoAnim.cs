namespace Korvan.Game;

/// <summary>Wakes the survival shrine.</summary>
public sealed class _Sc_S105_ldoAnim : SetPieceDriver
{
    public void activation() => Raise("activation", 0.25f, resetActivation);

    private void resetActivation() => myAnimator.SetBool("activation", false);
}
