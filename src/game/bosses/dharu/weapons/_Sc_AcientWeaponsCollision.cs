namespace Korvan.Game;

/// <summary>The part of a boss's weapon or beam that hurts. A planted weapon is also shot to pieces through it.</summary>
public sealed class _Sc_AcientWeaponsCollision : Component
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
        Entity.Parent!.Require<_Sc_VoredFallenWeapon>().destroyWeapon();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity is { Tag: Tags.Player, Layer: Layers.Player })
            Hurt(other);
        else if (!canGetDamages)
            return;
        else if (other.Entity.Tag == Tags.PikeArc)
            TakeHit(other.Get<_Sc_LaserShape>()?.laserdamage);
        else if (other.Entity is { Tag: Tags.Bullet, Parent.Tag: not Tags.EnnemyDamage })
            TakeShot(other);
    }

    private void Hurt(Collider player)
    {
        if (!canDealDamages)
            return;
        player.HurtPilot(new() { isDot = canDot, dotDamages = 1, dotDuration = 1, enemyHealthScript = enemyHealth });
        player.Entity.GetInParents<_Sc_energieRobot>()?.damage();
    }

    private void TakeShot(Collider hull)
    {
        var shot = hull.OnParent<_Sc_pistolBullet>();
        float? damage = shot?.bulletDamage ?? hull.OnParent<_Sc_explosion>()?.damage;
        shot?.DestroyBullet();
        TakeHit(damage);
    }

    private void TakeHit(float? damage)
    {
        if (damage is { } amount)
        {
            weaponHealth -= amount;
            Entity[0].Require<_Sc_damageDisplay>().instantiateTextDamage(amount, _Sc_damageDisplay.Normal, false, false);
        }
        animState?.changeHitBool(true);
        hitWeapon();
        if (weaponHealth <= 0)
            Run(kill());
    }
}
