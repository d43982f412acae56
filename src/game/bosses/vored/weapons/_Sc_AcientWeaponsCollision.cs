namespace Korvan.Game;

/// <summary>The part of a boss's weapon or beam that hurts. A planted weapon is also shot to pieces through it.</summary>
public sealed class _Sc_AcientWeaponsCollision : Component, IEnemyHazard
{
    public const float FullHealth = 100;
    private const float BreakDelay = 0.1f;

    public bool canDot;

    /// <summary>The attacker that its hits report.</summary>
    public _Sc_CharaHealthOpti? enemyHealth;
    public bool canDealDamages = true;

    public bool canGetDamages;
    public float weaponHealth = FullHealth;

    private _Sc_dharuWeaponChuteAnimState? animState;

    public _Sc_CharaHealthOpti? Attacker => enemyHealth;

    public void SetWeaponValues(_Sc_CharaHealthOpti? enemyHealth)
    {
        animState = this.OnParent<_Sc_dharuWeaponChuteAnimState>();
        this.enemyHealth = enemyHealth;
        weaponHealth = FullHealth;
    }

    public void hitWeapon() => Effects.PlayAt(EffectTags.WeaponHit, Entity);

    public IEnumerator<Wait> kill()
    {
        yield return Wait.Seconds(BreakDelay);
        animState?.stopTween();
        Effects.Play(EffectTags.AcientWeaponExplo, Position);
        Entity.Parent!.Require<_Sc_VoredFallenWeapon>().destructionCorou();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity is { Tag: Tags.Player, Layer: Layers.Player })
            Hurt(other);
        else if (canGetDamages && Absorb(other) is { } damage)
            TakeHit(damage);
    }

    private void Hurt(Collider player)
    {
        if (!canDealDamages)
            return;
        this.HurtPilot(
            player,
            new()
            {
                isDot = canDot,
                dotDamages = 1,
                dotDuration = 1,
            }
        );
        player.Entity.GetInParents<_Sc_energieRobot>()?.damage();
    }

    /// <summary>The damage of the player's laser, arc, explosion or shot, or null for anything else. A shot ends here.</summary>
    private static float? Absorb(Collider other)
    {
        if (
            other.Entity is not { Tag: Tags.Bullet, Parent.Tag: not Tags.EnnemyDamage }
            || other.OnParent<_Sc_pistolBullet>() is not { } shot
        )
            return other.Get<DamagingLine>()?.getDamages()
                ?? other.Get<_Sc_ArcTeslaCollider>()?.damage
                ?? other.Get<_Sc_explosion>()?.damage;

        float damage = shot.bulletDamage;
        shot.DestroyBullet();
        return damage;
    }

    private void TakeHit(float damage)
    {
        weaponHealth -= damage;
        Entity[0]
            .Require<_Sc_damageDisplay>()
            .instantiateTextDamage(damage, _Sc_damageDisplay.Normal, crit: false, isChirurgical: false);
        animState?.changeHitBool(true);
        hitWeapon();
        if (weaponHealth <= 0)
            Run(kill());
    }
}
