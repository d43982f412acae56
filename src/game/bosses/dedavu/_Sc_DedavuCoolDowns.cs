namespace Korvan.Game;

/// <summary>The cooldowns of Dedavu's two big attacks.</summary>
public sealed class _Sc_DedavuCoolDowns : Component
{
    public bool canLaunchBounceSpread;
    public bool canLaunchFragOrb;

    public void ResetCD() => canLaunchBounceSpread = canLaunchFragOrb = true;

    /// <param name="type">0 is the bounce spread and 1 the frag orb.</param>
    public void CallCoolDown(int type, float cdTime)
    {
        if (type == 0)
        {
            canLaunchBounceSpread = false;
            RunAfter(cdTime, () => canLaunchBounceSpread = true);
        }
        else if (type == 1)
        {
            canLaunchFragOrb = false;
            RunAfter(cdTime, () => canLaunchFragOrb = true);
        }
    }
}
