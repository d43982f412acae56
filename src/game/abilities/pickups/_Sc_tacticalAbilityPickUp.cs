/*
 * Handles a pickup in three steps: Interact refuses during dialogue, pickUpCT settles the price,
 * and pickUpAction gives the ability to the launcher. What becomes of the object depends on
 * whether the launcher already held an ability.
 */
namespace Korvan.Game;

/// <summary>The player's side of ability pickups. Whichever body takes one, it goes to the pilot's launcher.</summary>
public sealed class _Sc_tacticalAbilityPickUp()
    : PickUpController<_Sc_tacticalAbilityObject, _Sc_ctPopUp>(Tags.TacticalAbilityObject, PoolTags.CtPopUpPooler)
{
    private static _Sc_tacticalAbilityLauncher Launcher => Sc_Cerveau.instance._sc_tacticalAbilityLauncher;

    protected override void Fill(_Sc_ctPopUp card, _Sc_tacticalAbilityObject item) =>
        card.setAbility(item.instantiatedAbility, item.hasPrice, item.crebukPriceTextComp);

    protected override void Interact(_Sc_tacticalAbilityObject item)
    {
        if (!InDialogue)
            pickUpCT(item);
    }

    private void pickUpCT(_Sc_tacticalAbilityObject item)
    {
        if (item.hasPrice && !item.CheckPurchase())
            return;
        if (item.hasPrice)
            item.removeMoney();
        // From here on checkPassiveA014 no longer multiplies this ability's uses, even if it is
        // dropped and taken again.
        item.instantiatedAbility.alreadyInteracted = true;
        pickUpAction(item);
    }

    private void pickUpAction(_Sc_tacticalAbilityObject item)
    {
        // Read before changeAbility, so that the old ability can be handed to the pickup.
        var held = Launcher._sc_tacticalAbility;
        if (held == null && item.roomToOpenOnBoarding != null)
            item.roomToOpenOnBoarding.endFight();
        Launcher.changeAbility(item.instantiatedAbility);
        if (held != null)
        {
            // In a swap the object lives on with the old ability and is selected again. With an
            // empty launcher it is discarded instead.
            item.abilityChanged(held);
            item.LeaveOffer();
            item.shakeVisual();
            Select(item.Entity);
        }
        else
        {
            item.hasPrice = false;
            item.Discard();
            item.PlayPickUpEffect();
        }
        pickUpSound.PlayFlat();
        if (item._sc_onBoardingTarget != null)
            _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
    }
}
