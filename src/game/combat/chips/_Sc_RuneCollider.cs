namespace Korvan.Game;

/// <summary>The trigger of a rune's sword, which hurts every enemy that it touches.</summary>
public sealed class _Sc_RuneCollider : Component
{
    public _Sc_piloteHealth? _sc_piloteHealth;

    private float damages;

    public void setStats(float damagesSent, _Sc_piloteHealth? pilothealthSent) =>
        (damages, _sc_piloteHealth) = (damagesSent, pilothealthSent);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsEnemyHurtBox(out var enemy))
            enemy.DealDamage(Hit.Plain(damages));
    }
}
