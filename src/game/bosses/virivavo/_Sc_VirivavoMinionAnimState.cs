namespace Korvan.Game;

/// <summary>The animation states of one of Virivavo's minions.</summary>
public sealed class _Sc_VirivavoMinionAnimState() : BossDriver("idle", "walk", "stun")
{
    public const int Idle = 0;

    protected override bool ClearsOnUnknownState => true;
}
