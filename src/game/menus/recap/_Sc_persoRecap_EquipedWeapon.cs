namespace Korvan.Game;

/// <summary>The weapon in hand, at the head of the weapon tab.</summary>
public sealed class _Sc_persoRecap_EquipedWeapon : Singleton<_Sc_persoRecap_EquipedWeapon>
{
    public RarityBanner banner = null!;
    public _Sc_LoadTextlanguage weaponDescription = null!;
    public Image weaponIcon = null!;

    public void setWeapon(_Sc_weaponData? weapon)
    {
        if (weapon == null)
            return;
        banner.Show(weapon);
        weaponDescription.setText(weapon.weaponDescription);
        weaponIcon.Sprite = weapon.weaponPicto;
    }
}
