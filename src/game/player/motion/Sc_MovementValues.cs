namespace Korvan.Game;

/// <summary>How fast one body walks and how often it dashes. Speeds are forces, and bonuses percentages.</summary>
public sealed class Sc_MovementValues : Component
{
    public float playerSpeed;
    public float dashSpeed;
    public float dashCooldown;
    public float A015moveBonus = 30;
    public float E012moveBonus = 50;
    public float A022moveBonus = 100;
    public float E012BonusTime = 3;
    public float A022BonusTime = 0.5f;

    public float actualPlayerSpeed;
    public float actualDashSpeed;
    public float actualDashCooldown;

    private float basePlayerSpeed;

    public float ActualPlayerSpeed
    {
        get => actualPlayerSpeed;
        set => actualPlayerSpeed = value;
    }

    public float ActualDashSpeed
    {
        get => actualDashSpeed;
        set => actualDashSpeed = value;
    }

    public float ActualDashCooldown
    {
        get => actualDashCooldown;
        set => actualDashCooldown = value;
    }

    public void getSwitchBoost(float switchBoostValue) =>
        actualPlayerSpeed = actualPlayerSpeed.Raised(switchBoostValue);

    public void removeSwitchBoost() => actualPlayerSpeed = basePlayerSpeed;

    protected override void OnStart()
    {
        basePlayerSpeed = actualPlayerSpeed = playerSpeed;
        actualDashSpeed = dashSpeed;
        actualDashCooldown = dashCooldown;
    }
}
