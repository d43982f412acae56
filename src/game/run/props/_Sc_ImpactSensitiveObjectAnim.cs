namespace Korvan.Game;

/// <summary>Drives a prop that sways in a shock wave.</summary>
public sealed class _Sc_ImpactSensitiveObjectAnim : Component
{
    public const int Idle = 0;
    public const int Hit = 1;
    public const float HitSeconds = 1.444f;

    public bool isPlayingHit;

    public void SetState(int stateValue)
    {
        if (Get<Animator>() is not { Enabled: true } myAnimator || stateValue is not (Idle or Hit))
            return;
        isPlayingHit = stateValue == Hit;
        myAnimator.SetBool("hit", isPlayingHit);
        if (isPlayingHit)
            CallLater(HitSeconds, () => SetState(Idle));
    }
}
