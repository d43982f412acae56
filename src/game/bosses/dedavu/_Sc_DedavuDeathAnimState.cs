namespace Korvan.Game;

/// <summary>The animation states of the effect of Dedavu's death.</summary>
public sealed class _Sc_DedavuDeathAnimState() : BossDriver("idle", "stop")
{
    protected override bool ClearsOnUnknownState => true;
}
