namespace Korvan.Game;

/// <summary>Starts a short dash with a hit box around the player. The use is spent even when there is no room to dash.</summary>
public sealed class _Sc_TacticalDashLaunch : Singleton<_Sc_TacticalDashLaunch>
{
    public Entity tacDashObj = null!;

    public float trapDamages;
    public float trapNumber;
    public float dashTime;
    public float dashSpeed;
    public bool isInSuperDash;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Activate();
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    public void Activate() =>
        tacDashObj
            .Require<_Sc_TacticalDash>()
            .setStats(trapDamages, trapNumber, Sc_Cerveau.instance.getMoveDirection());

    public void GoDash()
    {
        tacDashObj.Active = isInSuperDash = true;
        Sc_Cerveau.instance.sc_dash.ExecuteDash(Sc_Cerveau.instance.getMoveDirection(), dashSpeed, dashTime);
        RunAfter(dashTime, EndDash);
    }

    public void EndDash() => tacDashObj.Active = isInSuperDash = false;
}
