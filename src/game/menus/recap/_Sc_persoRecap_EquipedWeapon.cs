namespace Korvan.Game;

/// <summary>The weapon in hand, at the head of the weapon tab.</summary>
public sealed class _Sc_persoRecap_EquipedWeapon : Singleton<_Sc_persoRecap_EquipedWeapon>
{
    public RarityBanner banner = null!;
    public _Sc_LoadTextlanguage weaponDescription = null!;
    public Image weaponIcon = null!;

    /// <summary>Show <see cref="_sc_weaponData"/> as soon as the panel is created.</summary>
    public bool debug;
    public _Sc_weaponData? _sc_weaponData;

    public void setWeapon(_Sc_weaponData? weapon)
    {
        if (weapon == null)
            return;
        banner.Show(weapon);
        weaponDescription.setText(weapon.weaponDescription);
        weaponIcon.Sprite = weapon.weaponPicto;
    }

    protected override void OnInstanceCreated()
    {
        if (debug)
            setWeapon(_sc_weaponData);
    }
}
