namespace Korvan.Game;

/// <summary>A beam or a blast that hurts the player, as the pilot or in the Korvan.</summary>
public abstract class PlayerHazard : Component
{
    public float dotDamage;
    public float dotDuration;

    public _Sc_CharaHealthOpti? enmSource;

    protected bool canDot;

    protected override void OnTriggerEnter(Collider other)
    {
        other.HurtPilot(
            new PilotHit
            {
                isDot = canDot,
                dotDamages = dotDamage,
                dotDuration = dotDuration,
                enemyHealthScript = enmSource,
            }
        );
        if (other.IsPlayer() && enmSource is not { IsCharmed: true })
            other.Entity.GetInParents<_Sc_energieRobot>()?.damage();
    }
}
