namespace Korvan.Game;

/// <summary>The animation states of a lava orb. After stopping it goes back to idle by itself.</summary>
public sealed class _Sc_OrbeLaveAnim() : BossDriver("idle", "start", "stop", "shoot")
{
    public const int Idle = 0;
    public const int Starting = 1;
    public const int Stopping = 2;
    public const int Shooting = 3;
    private const float StopSeconds = 0.4f;

    protected override bool ClearsOnUnknownState => true;

    public override void setState(int state)
    {
        base.setState(state);
        if (state == Stopping)
            RunAfter(StopSeconds, () => setState(Idle));
    }
}
