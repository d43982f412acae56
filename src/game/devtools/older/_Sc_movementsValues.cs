namespace Korvan.Game;

/// <summary>One body's speeds under the older controller. A negative value written to a property is ignored.</summary>
public sealed class _Sc_movementsValues : Component
{
    public float dashSpeed;
    public float dashCooldown;

    public float PlayerSpeed
    {
        get;
        set => field = value < 0 ? field : value;
    }

    public float BasePlayerSpeed
    {
        get;
        set => field = value < 0 ? field : value;
    }

    public float BaseDashSpeed
    {
        get;
        set => field = value < 0 ? field : value;
    }

    public float BaseDashCooldown
    {
        get;
        set => field = value < 0 ? field : value;
    }

    /// <summary>All three are percentages of the base values.</summary>
    public void getBonusStats(float playerSpeedBoost, float dashSpeedBoost, float dashCooldownBoost)
    {
        PlayerSpeed = BasePlayerSpeed.Raised(playerSpeedBoost);
        dashSpeed = BaseDashSpeed.Raised(dashSpeedBoost);
        dashCooldown = BaseDashCooldown.Raised(dashCooldownBoost);
        Require<_Sc_isCharacterActif>().changeMovementsValues();
    }

    protected override void OnStart() =>
        (BasePlayerSpeed, BaseDashSpeed, BaseDashCooldown) = (PlayerSpeed, dashSpeed, dashCooldown);
}
