/*
 * Shows the held and the offered ability side by side and carries out the exchange when the player
 * confirms. Activation(true, pickup) stores the pickup and its price, fills both sides and shows
 * the panel; EnvoiTactical swaps the abilities, resumes the game and charges that stored price.
 * Activation(false, null) plays the closing animation and hides the children afterwards. Delays
 * are counted in real time, so they do not hang on the game's own clock.
 */
namespace Korvan.Game;

/// <summary>A panel that sets the held ability beside an offered one and confirms the exchange. Pickups equip without it.</summary>
public sealed class TacticalMenu : Singleton<TacticalMenu>
{
    /// <summary>
    /// These numbers are child positions within either side of the panel, so reordering those
    /// children in the layout breaks Fill.
    /// </summary>
    private const int Title = 2;
    private const int Description = 4;
    private const int Icon = 6;

    private static readonly int[] Backgrounds = [1, 5];

    public Color commonColor = Color.Hex(0x0000ff);
    public Color epicColor = Color.Hex(0xff00ff);
    public Color legendaryColor = Color.Hex(0xffeb04);
    public Sprite? defaultSprite;
    public string defaultTitle = "Empty";
    public string defaultDescription = " ";

    /// <summary>
    /// False for half a second after an animated close, while the delayed hiding is still due.
    /// Activation does not look at it, so a caller should do so before opening.
    /// </summary>
    public bool canBeOpen = true;

    private int abilityPriceCrebuk;
    private int abilityPriceNanite;
    /// <summary>
    /// Guards the confirm button: presses in the first 0.4 seconds of an animated opening do
    /// nothing.
    /// </summary>
    private bool canBeClose;

    private _Sc_tacticalAbilityObject newTac = null!;
    private _Sc_tacticalMenuAnimations? _sc_tacticalMenuAnimation;

    private Entity buttonHolder => Entity[1];

    private Entity pickUpUI => Entity[2];

    private Entity equipUI => Entity[3];

    private static _Sc_tacticalAbilityLauncher tacticalLauncher => Sc_Cerveau.instance._sc_tacticalAbilityLauncher;

    public void Activation(bool active, Entity? tac)
    {
        var group = Require<UiGroup>();
        group.Interactable = group.BlocksPointer = active;
        if (_sc_tacticalMenuAnimation != null)
            Animate(_sc_tacticalMenuAnimation, active);
        if (!active)
        {
            // Leaves the children visible for the half second of the closing animation. Without an
            // animation component the wait is zero.
            RunAfter(Wait.Real(_sc_tacticalMenuAnimation != null ? 0.5f : 0), () => ShowChildren(false));
            return;
        }
        group.Alpha = 1;
        newTac = tac!.Require<_Sc_tacticalAbilityObject>();
        // The price is fixed here, before the exchange can put another ability into the pickup. A
        // pickup without a price counts as 0 and 0, which skips the payment.
        var offered = newTac.instantiatedAbility;
        (abilityPriceCrebuk, abilityPriceNanite) = newTac.hasPrice
            ? (offered.crebukPrice, offered.nanitePrice)
            : (0, 0);
        SelectButton();
        // The first selection happens before the children are switched on below, so it is repeated
        // once the panel has opened.
        RunAfter(Wait.Real(0.5f), SelectButton);
        Fill(equipUI, tacticalLauncher._sc_tacticalAbility);
        Fill(pickUpUI, offered);
        ShowChildren(true);
    }

    /// <summary>The confirm button.</summary>
    public void EnvoiTactical()
    {
        if (!canBeClose)
            return;
        // Has to be read before changeAbility, which puts the new ability in its place.
        var held = tacticalLauncher._sc_tacticalAbility;
        tacticalLauncher.changeAbility(newTac.instantiatedAbility);
        if (held != null)
        {
            // The pickup stays in the world and takes over the ability that was given up. With
            // empty hands there is nothing to leave behind, so the other branch destroys it.
            newTac.abilityChanged(held);
            // The prompt is renewed if this pickup is still the selected one, since it now offers
            // the old ability.
            if (_Sc_popUpLists.instance.selected == newTac)
                Prompts.Show("interactionEquip", held.abilityName);
        }
        else
        {
            newTac.pickAbility();
            newTac.Entity.Destroy();
        }
        Pause.instance.ResumeGame();
        // One positive amount is enough to go on to the payment; the method ends here when both
        // are zero.
        if (abilityPriceCrebuk <= 0 && abilityPriceNanite <= 0)
            return;
        var price = new Price(abilityPriceCrebuk, abilityPriceNanite);
        _Sc_moneyManager.instance.Buy(price, fromShop: false);
        newTac.Get<_Sc_moneyDisplay>()?.Show(price.Payable(), add: false);
    }

    public void ResetAnimatorValue() => _sc_tacticalMenuAnimation?.resetAnimatorValue();

    protected override void OnStart()
    {
        Require<UiGroup>().Alpha = 0;
        _sc_tacticalMenuAnimation = Get<_Sc_tacticalMenuAnimations>();
        _sc_tacticalMenuAnimation?.setState(_Sc_tacticalMenuAnimations.Start);
    }

    /// <summary>
    /// Sets the animation state and locks the opposite action until the movement has had time to
    /// play: 0.4 seconds for confirming, 0.5 for opening again.
    /// </summary>
    private void Animate(_Sc_tacticalMenuAnimations driver, bool opening)
    {
        driver.setState(opening ? _Sc_tacticalMenuAnimations.Open : _Sc_tacticalMenuAnimations.Close);
        if (opening)
        {
            canBeClose = false;
            RunAfter(Wait.Real(0.4f), () => canBeClose = true);
        }
        else
        {
            canBeOpen = false;
            RunAfter(Wait.Real(0.5f), () => canBeOpen = true);
        }
    }

    private void SelectButton()
    {
        DisplayInput.instance.SetSelectedGameObject(buttonHolder[0]);
        buttonHolder[0].Get<Animator>()?.SetTrigger("Highlighted");
    }

    private void Fill(Entity side, _Sc_tacticalAbility? ability)
    {
        side[Icon].Require<Image>().Sprite = ability == null ? defaultSprite : ability.abilitySprite;
        Write(side[Title], ability?.abilityName, defaultTitle);
        Write(side[Description], ability?.abilityDescription, defaultDescription);
        // An empty slot counts as rarity 0 and gets the common colour. A rarity outside 0 to 2
        // gives null, and the backgrounds keep the colour they had.
        Color? tint = (ability?.rarityFromObject ?? 0) switch
        {
            0 => commonColor,
            1 => epicColor,
            2 => legendaryColor,
            _ => null,
        };
        if (tint == null)
            return;
        foreach (int background in Backgrounds)
            side[background].Require<Image>().Color = tint.Value;
    }

    /// <summary>
    /// An ability's texts are keys for the language component, whereas the fallback is written to
    /// the label as it stands.
    /// </summary>
    private static void Write(Entity label, string? key, string fallback)
    {
        if (key == null)
            label.Require<Label>().Text = fallback;
        else
            label.Require<_Sc_LoadTextlanguage>().setText(key);
    }

    private void ShowChildren(bool shown)
    {
        foreach (var child in Entity.Children)
            child.Active = shown;
    }
}
