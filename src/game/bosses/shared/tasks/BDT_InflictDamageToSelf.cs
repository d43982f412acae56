namespace Korvan.Game;

/// <summary>Hurts the boss itself, at most once a second.</summary>
public sealed class BDT_InflictDamageToSelf : AiAction
{
    private const float LockSeconds = 1;

    public float damage;
    public bool isDot;
    public float dotDamages;
    public float dotDuration;
    public bool isStun;
    public float stunTime;

    private float lockedUntil;

    public bool canDealDamege => Time.Now >= lockedUntil;

    protected override void Act()
    {
        if (!canDealDamege)
            return;
        lockedUntil = Time.Now + LockSeconds;
        Health.DealDamage(
            Hit.Plain(damage) with
            {
                isDot = isDot,
                dotDamages = dotDamages,
                dotDuration = dotDuration,
                isStun = isStun,
                stunTime = stunTime,
            }
        );
    }
}
