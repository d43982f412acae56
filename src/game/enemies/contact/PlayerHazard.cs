namespace Korvan.Game;

/// <summary>A beam or a blast that hurts the player, as the pilot or in the Korvan.</summary>
public abstract class PlayerHazard : Component, IEnemyHazard
{
    public float dotDamage;
    public float dotDuration;

    public _Sc_CharaHealthOpti? enmSource;

    protected bool canDot;

    public _Sc_CharaHealthOpti? Attacker => enmSource;

    protected override void OnTriggerEnter(Collider other)
    {
        this.HurtPilot(
            other,
            new()
            {
                isDot = canDot,
                dotDamages = dotDamage,
                dotDuration = dotDuration,
            }
        );
        if (other.IsPlayer() && enmSource is not { IsCharmed: true })
            other.Entity.GetInParents<_Sc_energieRobot>()?.damage();
    }
}
