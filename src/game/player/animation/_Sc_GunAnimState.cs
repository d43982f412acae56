namespace Korvan.Game;

/// <summary>Animates the gun being handed to the pilot.</summary>
public sealed class _Sc_GunAnimState : Singleton<_Sc_GunAnimState>
{
    public const int Hidden = 0;
    public const int Appearing = 1;
    public const int Idle = 2;
    public const float AppearTime = 1.15f;

    private Sequence appearing;

    private Animator myAnimator => Require<Animator>();

    public void setState(int state)
    {
        if (state is not (Hidden or Appearing or Idle))
            return;
        appearing.Stop();
        myAnimator.Enabled = true;
        myAnimator.SetBool("hidden", state == Hidden);
        myAnimator.SetBool("start", state == Appearing);
        myAnimator.SetBool("idle", state == Idle);
        if (state == Appearing)
            appearing = Run(Appear());
    }

    private IEnumerator<Wait> Appear()
    {
        // The state may still be that of the last hand-over, in which the animator was switched off.
        myAnimator.Play("start");
        yield return Wait.Seconds(AppearTime);
        setState(Idle);
        myAnimator.Enabled = false;
    }
}
