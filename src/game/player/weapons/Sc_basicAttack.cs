namespace Korvan.Game;

/// <summary>One of a gun's two attacks: its stats, composed from a weapon and a bonus, and its firing.</summary>
public sealed partial class Sc_basicAttack : PlayerPart
{
    /// <summary>One for each muzzle.</summary>
    public const int MostShots = 5;
    public const float ShortestCooldown = 0.2f;

    public const float CooldownPerBurstShot = 0.03f;
    private const float A010CooldownFactor = 0.75f;

    /// <summary>The attack takes weapons. Only the pilot's primary does.</summary>
    public bool isPilot;
    public _Sc_weaponData defaultWeaponData = null!;
    public _Sc_KorvanAttkData? _korvitAttkData;

    /// <summary>The attack's own copy of the weapon in hand.</summary>
    public _Sc_weaponData myWeaponData = null!;

    /// <summary>The muzzles: centre, lower, upper, second lower, second upper.</summary>
    private readonly List<Entity> spawnPoints = [];
    private readonly List<float> baseAngles = [];

    public float Damage
    {
        get => damage;
        set => damage = value;
    }

    public Entity myGun => Entity[0];

    private Entity Owner => Entity.Parent!;

    private bool IsKorvans => Owner == Hub.KorvanBody;

    public void ResetGun()
    {
        myWeaponData = defaultWeaponData.Copy();
        checkWeapon();
    }

    public void resetDamages() => ResetGun();

    /// <summary>Takes up whatever has been put into <see cref="myWeaponData"/>.</summary>
    public void checkWeapon()
    {
        if (myWeaponData is not { } weapon)
            return;
        myGun.Require<Animator>().Controller = weapon.weaponAnimator;
        var myGunVisual = myGun.Require<Rig>();
        myGunVisual.Data = weapon.weaponVisual;
        myGunVisual.Reinitialize();
        sendDataToHud();

        (shakeDuration, intensity) = (weapon.shakeDuration, weapon.intensity);
        (shakeRandomness, shakeVibrato) = (weapon.shakeRandomness, weapon.shakeVibrato);
        (chargeAtk, atkChargeTime, currentChargeTime) = (weapon.chargeAtk, weapon.atkChargeTime, 0);
        (rotationRange, transformRange) = (weapon.rotationRange, weapon.transformRange);
        (hasAttackEndSound, attackEndSound) = (weapon.hasAttackEndSound, weapon.attackEndSound);
        hasRandomSize = weapon.randomSize;
        TakeBasesFrom(weapon);
        calculateBonusAttack();
    }

    /// <summary>Applies the passives to the weapon's values, and then the chips.</summary>
    public void calculateBonusAttack()
    {
        if (myWeaponData is not { } weapon)
            return;
        baseLifetime = weapon.lifetime * (Passive.Has(Passive.A009) ? 2 : 1);
        baseCdTime = weapon.cdTime * (Passive.Has(Passive.A010) ? A010CooldownFactor : 1);
        baseDamage =
            weapon.damage * (1 + Hub._sc_playerPassiveStats.damageBonus * _Sc_playerPassiveStats.attackBranchValue);
        getBonusStats(AttackBonus.None);
        _Sc_pucesBonus.instance.updateBonusGun(weapon);
    }

    public void sendDataToHud()
    {
        var bar = _Sc_AbilitiesHud.instance;
        if (myWeaponData is { } weapon)
            bar.SetAbilityObject(
                SlotContent.Weapon,
                _Sc_AbilitiesHud.WeaponSlot,
                weapon.weaponPicto,
                weapon.cdTime,
                weapon.puceSlotNumber,
                weapon.rarityFromObject,
                fromkorvans: false,
                weapon.damage
            );
        else if (IsKorvans && Hub._sc_energieRobot.heroDataHolder is { } hero)
            bar.SetAbilityObject(
                SlotContent.Weapon,
                secondaryAtk ? _Sc_AbilitiesHud.AbilitySlot : _Sc_AbilitiesHud.WeaponSlot,
                secondaryAtk ? hero.SecondaryIcon : hero.PrimaryIcon,
                cdTime,
                0,
                0,
                fromkorvans: true,
                damage
            );
    }

    protected override void OnCreated()
    {
        foreach (var muzzle in myGun.Children)
        {
            if (muzzle.Get<LineRenderer>() == null)
                continue;
            spawnPoints.Add(muzzle);
            baseAngles.Add(Maths.SignedAngle(muzzle.LocalAngle));
        }
        TakeBasesFromStats();
        _korvitAttkData?.setDataStats(Switches());
    }

    protected override void OnStart()
    {
        if (isPilot)
            ResetGun();
    }
}
