namespace Korvan.Game;

/// <summary>Animates the chest that is won against a countdown.</summary>
public sealed class _sc_chestS102animation : SetPieceDriver
{
    private const float PulseSeconds = 0.5f;

    public void chestActivation() => Raise("activation", PulseSeconds, stopActivation);

    public void chestResetIdle() => Raise("resetIdle", PulseSeconds, stopResetIdle);

    public void stopActivation() => myAnimator.SetBool("activation", false);

    public void stopResetIdle() => myAnimator.SetBool("resetIdle", false);
}
