namespace Korvan.Game;

/// <summary>Tests, starts or resets the cooldowns of Dedavu's two big attacks. A reset reports failure.</summary>
public sealed class BDT_DedavuCoolDowns : AiCondition
{
    public bool set;
    public bool bounceSpread;
    public bool fragdOrb;
    public float coolDownTime;
    public bool isReseter;

    protected override bool Holds()
    {
        var cooldowns = Owner.Require<_Sc_DedavuCoolDowns>();
        if (isReseter)
        {
            cooldowns.ResetCD();
            return false;
        }
        if (!set)
            return bounceSpread ? cooldowns.canLaunchBounceSpread : fragdOrb && cooldowns.canLaunchFragOrb;
        if (bounceSpread)
            cooldowns.CallCoolDown(0, coolDownTime);
        if (fragdOrb)
            cooldowns.CallCoolDown(1, coolDownTime);
        return true;
    }
}
