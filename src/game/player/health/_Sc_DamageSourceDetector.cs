namespace Korvan.Game;

/// <summary>Remembers the last harmful thing that touched the player, for the end of a dash's invulnerability.</summary>
public sealed class _Sc_DamageSourceDetector : PlayerPart
{
    public string bulletTag = Tags.Bullet;
    public string contactTag = Tags.ContactDamage;

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsEnemyAttack(other.Entity) || other.Entity.Tag == Tags.DamageAoe)
            Hub.lastDamageSource = other.Entity;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (Sc_Cerveau.Exists && IsEnemyAttack(other.Entity))
            Hub.lastDamageSource = null;
    }

    private bool IsEnemyAttack(Entity source) =>
        source.Tag == contactTag || (source.Tag == bulletTag && source.Parent?.Tag == Tags.EnnemyDamage);
}
