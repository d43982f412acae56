namespace Korvan.Game;

/// <summary>A chip that lies in the world.</summary>
public sealed class _Sc_puceObject : GearPickUp
{
    private const int BrandCount = 3;

    public _Sc_puceData puceData = null!;
    public bool puceBrandIsRandom = true;
    public bool puceIsRandom = true;
    public bool isOnBoardingPuce;
    public dialogueData? onBoardingPuceDial;
    public _Sc_TriggerSalleEnemies? roomToOpen;

    public int puceRarity;
    public int puceBrand;

    /// <summary>Shows the chip as a hologram.</summary>
    public bool isPuceS210;

    public override Price Price => new(puceData.crebukPrice, puceData.nanitePrice);
    public override string NameKey => puceData.puceName;

    protected override void OnStart()
    {
        if (!fromPool && !init)
            activation(fromshop: false, puceIsRandom, fromChest: false);
    }

    /// <summary>Arms the chip, unpriced even for a shop: the seller sets the price afterwards.</summary>
    public void activation(bool fromshop, bool _puceIsRandom, bool fromChest)
    {
        (puceIsRandom, canRecycle) = (_puceIsRandom, true);
        Arm(fromshop, fromChest);
        randomizePuce();
    }

    public void pickPuce() => _sc_crebukPriceText.removeFromList();

    public void setFromSpawner()
    {
        Log.Info("ItemInstance Set From Spawner ");
        Entity.Name = "PuceFromItemSpawner";
    }

    public void passifS018Call() => Restock(always: false);

    /// <summary>Takes on the look of a chip that was put into <see cref="puceData"/>.</summary>
    public void puceChanged()
    {
        (puceBrand, puceRarity) = (puceData.brandAppartenance, puceData.rarityFromObject);
        changeSprite();
        Entity.GetInChildren<_Sc_pucePopUp>()?.setPuce(puceData, hasPrice: false, crebukPriceTextComp);
    }

    protected override void Forget()
    {
        base.Forget();
        (isPuceS210, canPickUp) = (false, true);
    }

    private void randomizePuce()
    {
        if (puceIsRandom)
        {
            var lists = Puces.instance;
            puceRarity = RarityToDraw(puceRarity);
            puceData = Rarity.DrawEach(lists.commonPuces, lists.epicPuces, lists.legendaryPuces)[puceRarity];
            puceData.rarityFromObject = puceRarity;
        }
        else
            puceRarity = puceData.rarity;
        puceBrand = puceBrandIsRandom ? Rng.Rules.Range(0, BrandCount) : puceData.brandAppartenance;
        changeSprite();
    }

    private void changeSprite()
    {
        ChangeVisual(
            isPuceS210
                ? Rarity.Choose(
                    puceRarity,
                    EffectTags.HoloPuceVisualCommon,
                    EffectTags.HoloPuceVisualEpic,
                    EffectTags.HoloPuceVisualLegendary
                )
                : Rarity.Choose(
                    puceRarity,
                    EffectTags.CommonPuceVisual,
                    EffectTags.EpicPuceVisual,
                    EffectTags.LegendaryPuceVisual
                )
        );
        if (isPuceS210 && Visual != null)
            Visual.ShakeScale(0.5f, strength: 0.6f);
        puceBrandVisual();
        Entity.GetInChildren<_Sc_pucePickUpVisual>(includeInactive: true)?.changePuceSkin(fromStart: true);
    }

    private void puceBrandVisual() =>
        puceData.familyIcon = puceBrand switch
        {
            0 => puceData.familyIcon1,
            1 => puceData.familyIcon2,
            2 => puceData.familyIcon3,
            _ => puceData.familyIcon,
        };
}
