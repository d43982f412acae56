namespace Korvan.Game;

/// <summary>A chip shown on the weapon tab, with a main action, a second action and a menu for dropping it.</summary>
public abstract class ChipView : Component, IClickHandler, ISubmitHandler
{
    private static readonly Wait FocusDelay = Wait.Real(0.01f);
    private static readonly Wait DropMenuPulse = Wait.Real(0.25f);

    /// <summary>The drop menu; an animator beside it plays its opening.</summary>
    public UiGroup dropMenuParent = null!;
    public Entity dropMenuFocus = null!;

    /// <summary>Show the chip that the template gave, as soon as the view is created.</summary>
    public bool debug;

    public Animator? myAnimator => Get<Animator>();

    protected static PersoRecapScreen Recap => PersoRecapScreen.instance;

    protected virtual bool TakesInput => Pause.instance.inAMenu && !Recap.inventory.IsStale;

    private bool buttonSelected => UiEvents.Selected == Entity;

    // An event, not a poll: the press that brings the focus here must not also act here.
    public void OnSubmit()
    {
        if (TakesInput)
            OnMainAction();
    }

    public void OnClick(Pointer pointer)
    {
        if (!TakesInput)
            return;
        if (pointer.Button == MouseButton.Left)
            OnMainAction();
        else if (pointer.Button == MouseButton.Right)
            OnSecondAction();
    }

    public virtual void openDropMenu()
    {
        Recap.HideChipTooltips();
        Recap.inChipDropPhase = true;
        Recap.setButtonsAnim(false);
        dropMenuParent.Show(true);
        PulseIfShown(dropMenuParent.Get<Animator>(), "start", DropMenuPulse);
        FocusSoon(dropMenuFocus);
        _Sc_UiSoundsPlayer.instance.playUIclick();
    }

    public virtual void closeDropMenu(bool refocus = true)
    {
        Recap.inChipDropPhase = false;
        dropMenuParent.Show(false);
        Recap.setButtonsAnim(true);
        if (refocus)
            FocusSoon(Entity);
    }

    public abstract void dropChip();

    /// <summary>Throws a chip down beside the player. False when no pickup is to be had.</summary>
    protected static bool TryThrowOnFloor(_Sc_puceData chip)
    {
        if (Effects.Place(EffectTags.PucePickUp, Sc_Cerveau.instance.Position) is not { } pickup)
            return false;
        var item = pickup.GetInChildren<_Sc_puceObject>(includeInactive: true)!;
        item.puceIsRandom = false;
        item.puceData = chip;
        item.hasPrice = false;
        item.activation(fromshop: false, _puceIsRandom: false, fromChest: false);
        pickup.Require<_Sc_pickUpMovement>().spawnMovement(reward: false);
        return true;
    }

    protected abstract void OnMainAction();

    protected abstract void OnSecondAction();

    protected void FocusSoon(Entity control)
    {
        if (!Recap.usingKeyboard)
            RunAfter(FocusDelay, () => Recap.setEventSystemCurrentSelected(control));
    }

    protected void PulseIfShown(Animator? animator, string parameter, Wait length)
    {
        if (animator != null && Entity.ActiveInScene)
            this.Pulse(animator, parameter, length);
    }

    protected override void OnFrame()
    {
        if (buttonSelected && TakesInput && Input.Pressed("Copy"))
            OnSecondAction();
    }
}
