namespace Korvan.Game;

/// <summary>The animation states of one of Virivavo's minions. Any other number clears them all.</summary>
public sealed class _Sc_VirivavoMinionAnimState() : StateDriver("idle", "walk", "stun")
{
    public const int Idle = 0;

    public override void setState(int state)
    {
        setAllFalse();
        base.setState(state);
    }
}
