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
        if (!other.IsPlayer())
            return;

        other.HurtPilot(
            new PilotHit
            {
                isDot = canDot,
                dotDamages = dotDamage,
                dotDuration = dotDuration,
                enemyHealthScript = enmSource,
            }
        );
        other.Entity.GetInParents<_Sc_energieRobot>()?.damage();
    }
}
