namespace Korvan.Game;

/// <summary>Drives the animator of a rail mark's first child.</summary>
public sealed class _Sc_RailMarkAnimState : Component
{
    public const int Appearing = 0;
    public const int Waiting = 1;
    public const int Struck = 2;

    private const float AppearTime = 0.333f;

    private Sequence settling;

    public void manualStart() => SetSate(Appearing);

    public void SetSate(int state)
    {
        if (state is < Appearing or > Struck || Entity[0].Get<Animator>() is not { } buttonAnimator)
            return;
        buttonAnimator.SetBool("Start", state == Appearing);
        buttonAnimator.SetBool("Idle", state == Waiting);
        buttonAnimator.SetBool("Death", state == Struck);
        settling.Stop();
        if (state == Appearing)
            settling = RunAfter(AppearTime, () => SetSate(Waiting));
    }
}
