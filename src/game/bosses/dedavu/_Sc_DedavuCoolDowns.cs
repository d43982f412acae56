namespace Korvan.Game;

/// <summary>The cooldowns of Dedavu's two big attacks.</summary>
public sealed class _Sc_DedavuCoolDowns : Component
{
    public bool canLaunchBounceSpread;

    public bool canLaunchFragOrb;

    [Unbuilt]
    public void ResetCD() { }

    [Unbuilt]
    public void CallCoolDown(int type, float cdTime) { }
}
