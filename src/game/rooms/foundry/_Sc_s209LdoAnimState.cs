namespace Korvan.Game;

/// <summary>Animates a trade at the heart altar or the shield altar.</summary>
public sealed class _Sc_s209LdoAnimState() : MachineDriver("idle", "bouclier", "coeur")
{
    public const int Shield = 1;
    public const int Heart = 2;
    public const float TradeSeconds = 1.6f;

    public override void setstate(int state)
    {
        base.setstate(state);
        if (State is Shield or Heart)
            backToIdle(TradeSeconds);
    }

    public void backToIdle(float waitTime) => FollowWith("idle", waitTime);
}
