namespace Korvan.Game;

/// <summary>A tactical ability lying in the world. It rolls an asset of its rarity and holds its own copy.</summary>
public sealed class _Sc_tacticalAbilityObject : PickUp
{
    private const int Epic = 1;
    private const int Legendary = 2;
    private const float SolidSeconds = 0.5f;
    private static readonly string[] RarityVisuals =
    [
        EffectTags.CommonTacticalVisual,
        EffectTags.EpicTacticalVisual,
        EffectTags.LegendaryTacticalVisual,
    ];

    public _Sc_tacticalAbility _sc_tacticalAbility = null!;
    public IReadOnlyList<_Sc_tacticalAbility> commonAbility = [];
    public IReadOnlyList<_Sc_tacticalAbility> epicAbility = [];
    public IReadOnlyList<_Sc_tacticalAbility> legendaryAbility = [];
    public int abilityRarity;
    public bool AbilityIsRandom = true;
    public _Sc_tacticalAbility instantiatedAbility = null!;
    public Label crebukPriceTextComp = null!;
    public _Sc_objectPriceText _sc_crebukPriceText = null!;
    public bool hasPrice;

    /// <summary>Set by a spawner: 1 or 2 forces that rarity, and 0 leaves <see cref="abilityRarity"/> alone.</summary>
    public int rarityType;
    public int A014bonus = 2;
    public BoxCollider myColl = null!;
    public bool fromPool = true;
    public Entity priceBubble = null!;
    public _Sc_salleSpe_S101? _sc_cursedParent;
    public Entity? myCurseSpawner;
    public _Sc_TriggerSalleEnemies? _sc_triggerSalleEnemiesS104;
    public _Sc_spawnShopItem? _ownSpawnShop;
    public _Sc_onBoardingTarget? _sc_onBoardingTarget;
    public _Sc_dialogueData? onBoardingDial;

    /// <summary>The tutorial room whose fight ends when this is taken into an empty launcher.</summary>
    public _Sc_TriggerSalleEnemies? roomToOpenOnBoarding;
    public bool canRecycle = true;

    private Entity triggerPickUp = null!;
    private Vector2 freeTriggerPosition;
    private (int Type, int Rarity) authoredRarity;

    public void activation(bool fromShop, bool fromChest)
    {
        _ownSpawnShop = null;
        _sc_triggerSalleEnemiesS104 = null;
        _sc_cursedParent = null;
        myColl.Enabled = true;
        hasPrice = fromShop;
        canRecycle = true;
        Entity.Active = true;
        myTrigger.Enabled = !fromChest;
        if (fromChest)
            Run(WaitAndActivate());
        RunAfter(SolidSeconds, () => myColl.Enabled = false);
        randomizeAbility(fromShop);
    }

    public void getCursedParent(_Sc_salleSpe_S101 cursedParentReceived, Entity curseSpawner)
    {
        _sc_cursedParent = cursedParentReceived;
        myCurseSpawner = curseSpawner;
        myColl.Enabled = false;
    }

    public void getTriggerSalleEnemiesS104(_Sc_TriggerSalleEnemies room) => _sc_triggerSalleEnemiesS104 = room;

    public void setSawnShop(_Sc_spawnShopItem slot) => _ownSpawnShop = slot;

    public void checkPassiveA014()
    {
        if (Passive.Has(Passive.A014) && instantiatedAbility is { alreadyInteracted: false })
            instantiatedAbility.abilityNumberOfUse *= A014bonus;
    }

    public void checkPrice()
    {
        if (!hasPrice)
        {
            disablePriceText();
            return;
        }
        setPriceText();
        triggerPickUp.Position = Entity[PickupLayout.Ability.PricedTrigger].Position;
    }

    public void setPriceText()
    {
        if (instantiatedAbility == null || !hasPrice)
            return;
        priceBubble.Active = true;
        _sc_crebukPriceText.Entity.Active = true;
        shakePriceBubble();
        _sc_crebukPriceText.setTextValue(instantiatedAbility.crebukPrice);
        _sc_crebukPriceText.addToList();
    }

    public void disablePriceText()
    {
        priceBubble.Active = false;
        _sc_crebukPriceText.Entity.Active = false;
        pickAbility();
    }

    public void shakePriceBubble()
    {
        Tweens.Rewind(priceBubble);
        priceBubble.PunchScale(new(0.5f, 0.5f), 0.5f);
    }

    /// <summary>Takes in the copy that the player gave up for this one's. It lies there free of charge.</summary>
    public void Hold(_Sc_tacticalAbility given)
    {
        _sc_tacticalAbility = instantiatedAbility = given;
        hasPrice = false;
        abilityChanged();
    }

    public void abilityChanged()
    {
        checkPrice();
        abilityRarity = instantiatedAbility.rarityFromObject;
        changeSprite();
        Entity.GetInChildren<_Sc_ctPopUp>()?.setAbility(instantiatedAbility, hasPrice, crebukPriceTextComp);
    }

    public void changeSprite()
    {
        destroyChildVisual();
        if (abilityRarity < 0 || abilityRarity >= RarityVisuals.Length)
            return;
        var visual = Effects.Place(RarityVisuals[abilityRarity], Position, Entity.Angle, Entity);
        visual?.Require<_Sc_tacticalAbilityVisualManager>().Show(instantiatedAbility);
    }

    public void destroyChildVisual()
    {
        if (Entity.GetInChildren<_Sc_tacticalAbilityVisualManager>(includeInactive: true) is not { } visual)
            return;
        visual.Entity.Active = false;
        visual.Entity.SetParent(null);
    }

    public void disable()
    {
        destroyChildVisual();
        canRecycle = false;
        myColl.Enabled = false;
        myTrigger.Enabled = false;
        Entity.Active = false;
    }

    public void pickAbility() => _sc_crebukPriceText.removeFromList();

    public void cursedItemLaunchDestroy()
    {
        if (_sc_cursedParent != null)
            _sc_cursedParent.destroySpawners(myCurseSpawner!);
        _sc_cursedParent = null;
    }

    public void S104LaunchCombat()
    {
        if (_sc_triggerSalleEnemiesS104 != null)
            _sc_triggerSalleEnemiesS104.startFight();
        _sc_triggerSalleEnemiesS104 = null;
    }

    protected override void OnCreated()
    {
        authoredRarity = (rarityType, abilityRarity);
        myColl = Require<BoxCollider>();
        triggerPickUp = Entity[PickupLayout.Ability.Trigger];
        freeTriggerPosition = triggerPickUp.LocalPosition;
        myTrigger = triggerPickUp.Require<BoxCollider>();
        priceBubble = Entity[PickupLayout.Ability.PriceBubble];
        crebukPriceTextComp = priceBubble[PickupLayout.BubbleLabel].Require<Label>();
        _sc_crebukPriceText = crebukPriceTextComp.Require<_Sc_objectPriceText>();
        if (fromPool)
            myColl.Enabled = myTrigger.Enabled = false;
    }

    protected override void OnStart()
    {
        if (!fromPool)
            CallLater(0.1f, notFromPoolActivation);
    }

    protected override void OnDeactivated()
    {
        if (!fromPool)
            return;
        (rarityType, abilityRarity) = authoredRarity;
        triggerPickUp.LocalPosition = freeTriggerPosition;
    }

    private void notFromPoolActivation() => RunAfter(0.1f, () => activation(false, false));

    private void randomizeAbility(bool fromShop)
    {
        int commonAbilityIndex = Rng.Rules.Range(0, commonAbility.Count);
        int epicAbilityIndex = Rng.Rules.Range(0, epicAbility.Count);
        int legendaryAbilityIndex = Rng.Rules.Range(0, legendaryAbility.Count);
        if (AbilityIsRandom)
        {
            if (rarityType is Epic or Legendary)
                abilityRarity = rarityType;
            _sc_tacticalAbility = abilityRarity switch
            {
                0 => commonAbility[commonAbilityIndex],
                Epic => epicAbility[epicAbilityIndex],
                Legendary => legendaryAbility[legendaryAbilityIndex],
                _ => _sc_tacticalAbility,
            };
            _sc_tacticalAbility.rarityFromObject = abilityRarity;
        }
        instantiatedAbility = _sc_tacticalAbility.Copy();
        checkPassiveA014();
        changeSprite();
        if (fromShop)
            (Entity.Parent ?? Entity).PunchScale(Vector2.One, 0.25f);
        checkPrice();
    }
}
