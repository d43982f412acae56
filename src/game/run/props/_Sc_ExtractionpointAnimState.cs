namespace Korvan.Game;

/// <summary>Drives an extraction point, which settles into its idle after a moment.</summary>
public sealed class _Sc_ExtractionpointAnimState : Component
{
    public const int Idle = 0;

    private bool idle;
    private bool start;

    public void setState(int state)
    {
        if (state == Idle)
            (idle, start) = (true, false);
        RunAfter(
            0.4f,
            () =>
            {
                Require<Animator>().SetBool("idle", idle);
                Require<Animator>().SetBool("start", start);
            }
        );
    }
}
