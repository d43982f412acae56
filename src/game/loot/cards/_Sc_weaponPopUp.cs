namespace Korvan.Game;

/// <summary>The card of a weapon, with its damage and chip slots.</summary>
public sealed class _Sc_weaponPopUp : PickUpCard
{
    private static readonly string[][] KindKeys =
    [
        ["PopUpPistolCommon", "PopUpPistoEpic", "PopUpPistoLegendary"],
        ["PopUpRifleCommon", "PopUpRifleEpic", "PopUpRifleLegendary"],
        ["PopUpShotGunCommon", "PopUpShotGunEpic", "PopUpShotGunLegendary"],
        ["PopUpSniperCommon", "PopUpSniperEpic", "PopUpSniperLegendary"],
    ];

    public Label weaponDamage = null!;
    public Entity[] chipSlots = [];
    public Animator infosAnimator = null!;
    public _Sc_weaponData? _sc_weaponData;

    public void setWeapon(_Sc_weaponData? weapon, bool hasPrice, Label? priceText)
    {
        if (weapon is null)
            return;
        Describe(
            weapon.weaponName,
            weapon.weaponDescription,
            weapon.weaponPicto,
            weapon.weaponRarity,
            KindKeys[weapon.weaponType]
        );
        weaponDamage.Text = $"{weapon.damage}";
        for (int i = 0; i < chipSlots.Length; i++)
            chipSlots[i].Active = i < weapon.puceSlotNumber;
        infosAnimator.SetBool("start", true);
        ShowPrice(hasPrice, priceText);
    }

    public void resetAnimChipSlot() => infosAnimator.Play("weaponPopUpInfosStart");

    protected override void Preview() => setWeapon(_sc_weaponData, hasPrice: false, priceText: null);
}
