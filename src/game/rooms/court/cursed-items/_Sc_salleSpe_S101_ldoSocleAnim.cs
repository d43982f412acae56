namespace Korvan.Game;

/// <summary>Shuts the pedestal of a cursed item for good.</summary>
public sealed class _Sc_salleSpe_S101_ldoSocleAnim : SetPieceDriver
{
    public void setActivationAnim() => myAnimator.SetBool("activation", true);
}
