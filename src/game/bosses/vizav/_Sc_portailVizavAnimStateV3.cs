namespace Korvan.Game;

/// <summary>The animation states of the sign on a hand's portal.</summary>
public sealed class _Sc_portailVizavAnimStateV3() : StateDriver("idle", "open", "close", "create")
{
    public const int Idle = 0;
    public const int Open = 1;
    public const int Close = 2;
    public const int Create = 3;
    public const float CreateSeconds = 0.5f;
    private const float EffectDelay = 0.05f;

    /// <summary>Closing shows an effect.</summary>
    public bool callendFx = true;

    public override void setState(int state)
    {
        base.setState(state);
        if (state == Close && callendFx)
            RunAfter(EffectDelay, () => Effects.Play(EffectTags.VizavPortailDeath, Position));
        if (state == Create)
            RunAfter(CreateSeconds, Settle);
    }

    private void Settle()
    {
        if (State == Create)
            setState(Idle);
    }
}
