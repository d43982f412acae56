namespace Korvan.Game;

/// <summary>A weapon that lies in the world. Taking it leaves the pilot's old one in its place.</summary>
public sealed class _Sc_weaponObject : GearPickUp
{
    private static readonly Wait canPickUpWFS = Wait.Seconds(0.5f);

    public _Sc_weaponData weaponData = null!;
    public IReadOnlyList<_Sc_weaponData> commonWeapons = [];
    public IReadOnlyList<_Sc_weaponData> epicWeapons = [];
    public IReadOnlyList<_Sc_weaponData> legendaryWeapons = [];
    public bool weaponIsRandom = true;

    // The pools of the look on the floor.
    public string commonVisualName = EffectTags.CommonWeaponVisual;
    public string epicVisualName = EffectTags.EpicWeaponVisual;
    public string legendaryVisualName = EffectTags.LegendaryWeaponVisual;

    public bool isOnBoardingTarget;
    public dialogueData? onBoardingDialData;
    public _Sc_TriggerSalleEnemies? onBoardingRoom;

    /// <summary>A tutorial weapon is taken without any test.</summary>
    public bool onBoarding;

    /// <summary>For testing: arming also plays what a swap plays.</summary>
    public bool forceVisualTestPerf;

    public int weaponRarity;

    public override Price Price => new(weaponData.weaponCrebukPrice, weaponData.weaponNanitePrice);
    public override string NameKey => weaponData.weaponName;

    protected override void OnStart()
    {
        if (!fromPool && !init)
            activation(fromshop: false, reward: false, fromChest: false);
    }

    /// <summary>Arms the weapon, unpriced even for a shop: the seller sets the price afterwards.</summary>
    public void activation(bool fromshop, bool reward, bool fromChest)
    {
        canRecycle = canPickUp = true;
        Arm(fromshop, fromChest);
        randomizeWeapon();
        if (forceVisualTestPerf)
            weaponChanged();
    }

    /// <summary>Arms it as a free, random weapon.</summary>
    public void checkActif()
    {
        weaponIsRandom = rarityIsRandom = true;
        activation(fromshop: false, reward: true, fromChest: false);
    }

    public void pickWeapon() => _sc_crebukPriceText.removeFromList();

    /// <summary>Takes on the look of the weapon that the pilot has just put down.</summary>
    public void weaponChanged()
    {
        canPickUp = false;
        RunAfter(canPickUpWFS, () => canPickUp = true);
        changeSprite(fromSpawn: false);
        if (!isOnBoardingTarget || Entity.GetInChildren<_Sc_onBoardingTarget>() is not { } target)
            return;
        target.targetValidation(hasDial: true, onBoardingDialData, startFight: true, onBoardingRoom);
        disable();
        Entity.Destroy();
    }

    protected override void Shake(Entity visual) =>
        visual.ShakeScale(0.4f, strength: 0.35f, vibrato: 15, randomness: 50);

    private void randomizeWeapon()
    {
        weaponRarity = weaponIsRandom ? RarityToDraw(weaponRarity) : weaponData.weaponRarity;
        var drawn = weaponIsRandom
            ? Rarity.DrawEach(commonWeapons, epicWeapons, legendaryWeapons)[weaponRarity]
            : weaponData;
        weaponData = drawn.Copy();
        weaponData.rarityFromObject = weaponRarity;
        changeSprite(fromSpawn: true);
    }

    private void changeSprite(bool fromSpawn)
    {
        ChangeVisual(Rarity.Choose(weaponRarity, commonVisualName, epicVisualName, legendaryVisualName));
        if (Visual != null)
            Visual.Require<_Sc_weaponVisualManager>().changeVisual(weaponData, fromSpawn);
    }
}
