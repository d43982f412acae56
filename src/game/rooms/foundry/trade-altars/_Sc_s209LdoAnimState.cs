namespace Korvan.Game;

/// <summary>Animates a trade at the heart altar or the shield altar.</summary>
public sealed class _Sc_s209LdoAnimState() : MachineDriver("idle", "bouclier", "coeur")
{
    public const int Shield = 1;
    public const int Heart = 2;
    public const float TradeSeconds = 1.6f;

    private const int Idle = 0;

    public void backToIdle(float waitTime) => backToIdle(Idle, waitTime);

    protected override (int State, float Seconds)? FollowUp(int state) => state == Idle ? null : (Idle, TradeSeconds);
}
