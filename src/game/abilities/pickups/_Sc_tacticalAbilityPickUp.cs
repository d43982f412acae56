namespace Korvan.Game;

/// <summary>A body's reach for ability pickups: presents the selected one, and takes, buys or recycles it.</summary>
public sealed class _Sc_tacticalAbilityPickUp : Component, IPickUpController
{
    private const int Crebuks = 0;
    private const int Nanites = 1;
    private const int Scrap = 2;

    public bool canPickUp = true;
    public bool inTrigger;
    public _Sc_tacticalAbilityObject? _sc_tacticalAbilityObject;
    public Vector2 popUpOffset;
    public Vector2 fxOffset;
    public SoundSource myAudioSource = null!;
    public _Sc_simpleAudioEvent? pickUpSound;

    private _Sc_ctPopUp? _sc_ctPopUp;

    private static _Sc_tacticalAbilityLauncher Launcher => Sc_Cerveau.instance._sc_tacticalAbilityLauncher;

    private static _Sc_moneyManager Wallet => _Sc_moneyManager.instance;

    private static bool InTutorial => Sc_Cerveau.instance.isInTutorial;

    private static bool InDialogue =>
        Sc_Cerveau.instance.Entity.GetInChildren<_Sc_dialogueOnPnj>() is { inDialogue: true };

    public void Select(PickUp closestCt)
    {
        var pickup = _sc_tacticalAbilityObject = (_Sc_tacticalAbilityObject)closestCt;
        inTrigger = true;
        showPopUp(pickup);
        _Sc_DisplayInputs.Instance.Display(true, pickup.hasPrice ? "interactionBuy" : "interactionEquip", "");
        if (!pickup.hasPrice && !InTutorial)
            _Sc_DisplayInputs.Instance.DisplayInputRecycle(
                true,
                "interactionRecycle",
                "",
                Wallet.recycleValue,
                Crebuks
            );
    }

    public void Deselect()
    {
        inTrigger = false;
        _Sc_DisplayInputs.Instance.UnDisplay();
        if (!InTutorial)
            _Sc_DisplayInputs.Instance.UnDisplayRecycle();
        if (_sc_tacticalAbilityObject != null && _sc_tacticalAbilityObject.hasPrice)
        {
            _sc_tacticalAbilityObject.priceBubble.Active = true;
            _sc_tacticalAbilityObject.shakePriceBubble();
        }
        _sc_tacticalAbilityObject = null;
        if (_sc_ctPopUp == null)
            return;
        _sc_ctPopUp.Entity.SetParent(null);
        _sc_ctPopUp.desactivation();
    }

    public void OnInteract()
    {
        var pickup = _sc_tacticalAbilityObject;
        if (pickup == null || !inTrigger || InDialogue)
            return;
        if (pickup.hasPrice && !TryPay(pickup))
            return;
        pickup.instantiatedAbility.alreadyInteracted = true;
        pickUpAction(pickup);
    }

    public void RecycleAction()
    {
        var pickup = _sc_tacticalAbilityObject;
        if (InTutorial || pickup == null || !canPickUp || pickup.hasPrice)
            return;
        Effects.Play(EffectTags.CrebukSpawnFx, pickup.Position + fxOffset);
        int nanites = Wallet.recycleRatio == 0 ? 0 : pickup.instantiatedAbility.nanitePrice / Wallet.recycleRatio;
        Wallet.addMoney(Wallet.recycleValue, nanites, 0, false);
        if (Passive.Has(Passive.S035))
            _Sc_debugMoneySpawner.instance.instantiateMoney(pickup.Position, Scrap, 1, false);
        Wallet.playRecycleSound();
        TellRooms(pickup);
        ShowAmounts(pickup, Wallet.recycleValue, nanites, gained: true);
        pickup.disable();
    }

    /// <summary>The floating texts of what a pickup cost or brought in.</summary>
    public static void ShowAmounts(_Sc_tacticalAbilityObject pickup, int crebuks, int nanites, bool gained)
    {
        if (pickup.Get<_Sc_moneyDisplay>() is not { } display)
            return;
        if (crebuks > 0)
            display.instantiateTextMoney(Crebuks, crebuks, pickup.Position, gained, true);
        if (nanites > 0)
            display.instantiateTextMoney(Nanites, nanites, pickup.Position, gained, true);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (PickUpOf(other) is not { } pickup || Sc_Cerveau.instance._sc_piloteHealth.isDead)
            return;
        pickup.pickUpController = this;
        _Sc_popUpLists.instance.Add(pickup);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (PickUpOf(other) is { } pickup && _Sc_popUpLists.Exists)
            _Sc_popUpLists.instance.Remove(pickup);
    }

    private static PickUp? PickUpOf(Collider other) =>
        other.Entity.Tag == Tags.TacticalAbilityObject ? other.Entity.Parent?.Get<PickUp>() : null;

    private void showPopUp(_Sc_tacticalAbilityObject pickup)
    {
        pickup.priceBubble.Active = false;
        if (_sc_ctPopUp == null)
            _sc_ctPopUp = Pools.Take(PoolTags.CtPopUpPooler)?.Require<_Sc_ctPopUp>();
        if (_sc_ctPopUp == null)
            return;
        _sc_ctPopUp.Entity.Position = pickup.Position + popUpOffset;
        _sc_ctPopUp.Entity.SetParent(pickup.Entity);
        _sc_ctPopUp.Enabled = true;
        _sc_ctPopUp.activation();
        _sc_ctPopUp.setAbility(pickup.instantiatedAbility, pickup.hasPrice, pickup.crebukPriceTextComp);
    }

    private static bool TryPay(_Sc_tacticalAbilityObject pickup)
    {
        var ability = pickup.instantiatedAbility;
        float discount = Passive.Has(Passive.S013) ? Wallet.S013Bonus : 1;
        int crebuks = (int)(ability.crebukPrice * discount);
        int nanites = (int)(ability.nanitePrice * discount);
        bool isWanted = Passive.Has(Passive.S011);
        if (isWanted || Wallet.crebuksCount < crebuks || Wallet.nanitesCount < nanites)
        {
            SystemMessage.instance.DisplayMessage(isWanted ? "messageWanted" : "messageNoCrebuks");
            shakeVisual(pickup);
            return false;
        }
        Wallet.removeMoney(ability.crebukPrice, ability.nanitePrice, 0, true, true);
        ShowAmounts(pickup, crebuks, nanites, gained: false);
        return true;
    }

    private void pickUpAction(_Sc_tacticalAbilityObject pickup)
    {
        var held = Launcher._sc_tacticalAbility;
        if (held == null && pickup.roomToOpenOnBoarding != null)
            pickup.roomToOpenOnBoarding.endFight();
        Launcher.changeAbility(pickup.instantiatedAbility);
        if (held != null)
            pickup.Hold(held);
        TellRooms(pickup);
        if (held == null)
        {
            pickup.pickAbility();
            pickup.disable();
            Effects.Play(EffectTags.PickUpFx, pickup.Position + fxOffset);
        }
        shakeVisual(pickup);
        pickUpSound.PlayOn(myAudioSource);
        if (pickup._sc_onBoardingTarget != null)
            _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
    }

    private static void TellRooms(_Sc_tacticalAbilityObject pickup)
    {
        pickup.cursedItemLaunchDestroy();
        pickup.S104LaunchCombat();
    }

    private static void shakeVisual(_Sc_tacticalAbilityObject pickup)
    {
        if (pickup.Entity.GetInChildren<Rig>() is not { } visual)
            return;
        Tweens.Rewind(visual.Entity);
        visual.Entity.ShakeScale(0.75f, 0.85f, 15, 60);
    }
}
