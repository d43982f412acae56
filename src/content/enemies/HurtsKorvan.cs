namespace Korvan.Content;

/// <summary>Lets a trigger whose own rule hurts only the pilot hurt the Korvan too.</summary>
public sealed class HurtsKorvan : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsPlayer() && Get<IEnemyHazard>() is not { Attacker.IsCharmed: true })
            other.Entity.GetInParents<_Sc_energieRobot>()?.damage();
    }
}
