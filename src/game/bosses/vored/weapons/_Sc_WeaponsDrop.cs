namespace Korvan.Game;

/// <summary>Rains three weapons on free spots of Vored's room, one after another.</summary>
public sealed class _Sc_WeaponsDrop : SpotPicker
{
    public const int WeaponsInADrop = 3;

    public int maxTry = 100;
    public float delayWeapon = 1;

    private int weaponCount;

    /// <summary>Places one weapon and has the next follow. The rain ends with Vored.</summary>
    public void PickDestination(_Sc_CharaHealthOpti enmhealth)
    {
        if (enmhealth == null || enmhealth.isDead)
        {
            weaponCount = 0;
            return;
        }

        int retries = maxTry;
        Effects
            .Place<_Sc_VoredFallenWeapon>(EffectTags.DropWeapon, PickSpot(ref retries))
            ?.manualStart(enmhealth, weaponCount++);
        if (weaponCount < WeaponsInADrop)
            Run(delayBetweenWeapons(enmhealth));
        else
            weaponCount = 0;
    }

    private IEnumerator<Wait> delayBetweenWeapons(_Sc_CharaHealthOpti enmhealth)
    {
        yield return Wait.Seconds(delayWeapon);
        PickDestination(enmhealth);
    }
}
