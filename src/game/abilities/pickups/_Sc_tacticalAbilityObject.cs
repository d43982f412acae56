/*
 * Prepares an ability for pickup: activation arms the object, rolls an ability, copies it and
 * shows the visual for its rarity. Objects that do not come from the pool activate themselves
 * shortly after OnStart. On a swap, abilityChanged puts the player's former ability in place of
 * the copy, and the same object stays in the world.
 */
namespace Korvan.Game;

/// <summary>A tactical ability lying in the world. It rolls an asset of its rarity and holds its own copy.</summary>
public sealed class _Sc_tacticalAbilityObject : GearPickUp
{
    public _Sc_tacticalAbility _sc_tacticalAbility = null!;
    public IReadOnlyList<_Sc_tacticalAbility> commonAbility = [];
    public IReadOnlyList<_Sc_tacticalAbility> epicAbility = [];
    public IReadOnlyList<_Sc_tacticalAbility> legendaryAbility = [];

    /// <summary>The rarity of the roll, unless <see cref="GearPickUp.rarityType"/> asks for a better one than common.</summary>
    public int abilityRarity;
    public bool AbilityIsRandom = true;
    public int A014bonus = 2;
    public _Sc_onBoardingTarget? _sc_onBoardingTarget;
    public dialogueData? onBoardingDial;

    public _Sc_tacticalAbility instantiatedAbility = null!;

    /// <summary>The tutorial room whose fight ends when this is taken into an empty launcher.</summary>
    public _Sc_TriggerSalleEnemies? roomToOpenOnBoarding;

    /// <summary>
    /// Kept because rolls and swaps overwrite abilityRarity. Forget puts both values back.
    /// </summary>
    private (int Type, int Rarity) authoredRarity;

    public override Price Price => new(instantiatedAbility.crebukPrice, instantiatedAbility.nanitePrice);

    public override string NameKey => instantiatedAbility.abilityName;

    public void activation(bool fromShop, bool fromChest)
    {
        canRecycle = true;
        Arm(fromShop, fromChest);
        // The roll precedes checkPrice because Price and NameKey read instantiatedAbility, which
        // is null until the copy exists.
        randomizeAbility();
        hasPrice = fromShop;
        checkPrice();
    }

    /// <summary>
    /// Each call multiplies again, so 3 uses with a bonus of 2 become 6, then 12. An ability that
    /// the player has already taken is left alone.
    /// </summary>
    public void checkPassiveA014()
    {
        if (Passive.Has(Passive.A014) && instantiatedAbility is { alreadyInteracted: false })
            instantiatedAbility.abilityNumberOfUse *= A014bonus;
    }

    /// <summary>Takes in the copy that the player gave up for this one's. It lies there free of charge.</summary>
    public void abilityChanged(_Sc_tacticalAbility given)
    {
        _sc_tacticalAbility = instantiatedAbility = given;
        abilityRarity = given.rarityFromObject;
        changeSprite();
    }

    public void pickAbility() => _sc_crebukPriceText.removeFromList();

    protected override void OnCreated()
    {
        authoredRarity = (rarityType, abilityRarity);
        base.OnCreated();
        myTrigger.Enabled = false;
    }

    protected override void OnStart()
    {
        if (!fromPool)
            CallLater(0.1f, notFromPoolActivation);
    }

    protected override void Forget()
    {
        base.Forget();
        (rarityType, abilityRarity) = authoredRarity;
        roomToOpenOnBoarding = null;
    }

    protected override void Shake(Entity visual) => visual.ShakeScale(0.75f, 0.85f, 15, 60);

    /// <summary>
    /// This second wait follows the one in OnStart, so activation comes about 0.2 seconds after the
    /// start.
    /// </summary>
    private void notFromPoolActivation() => RunAfter(0.1f, () => activation(fromShop: false, fromChest: false));

    private void randomizeAbility()
    {
        if (AbilityIsRandom)
        {
            var drawn = Rarity.DrawEach(commonAbility, epicAbility, legendaryAbility);
            // Epic and legendary override the object's own abilityRarity, and any other rarityType
            // leaves it as it is.
            if (rarityType is Rarity.Epic or Rarity.Legendary)
                abilityRarity = rarityType;
            // With a rarity outside the valid ones, the ability already assigned to the object is
            // used.
            if (Rarity.IsValid(abilityRarity))
                _sc_tacticalAbility = drawn[abilityRarity];
            // Set before the copy is made, because abilityChanged reads it from a surrendered
            // ability to choose the right visual.
            _sc_tacticalAbility.rarityFromObject = abilityRarity;
        }
        // The copy keeps changes such as the multiplied uses out of the source ability.
        instantiatedAbility = _sc_tacticalAbility.Copy();
        checkPassiveA014();
        changeSprite();
    }

    private void changeSprite()
    {
        ChangeVisual(
            Rarity.Choose(
                abilityRarity,
                EffectTags.CommonTacticalVisual,
                EffectTags.EpicTacticalVisual,
                EffectTags.LegendaryTacticalVisual
            )
        );
        if (Visual != null)
            Visual.Require<_Sc_tacticalAbilityVisualManager>().Show(instantiatedAbility);
    }
}
