namespace Korvan.Game;

/// <summary>The reload bench, which sells uses of the equipped ability for scrap.</summary>
public sealed class _Sc_interact_ctRecharcge() : Station("interactionObjectTacticalReload")
{
    private static readonly Wait etablisWFS = Wait.Seconds(1);

    public int reloadValue = 1;
    public int ferailleCostCommon = 3;
    public int ferailleCostEpic = 5;
    public int ferailleCostLegendary = 10;
    public bool canInteract = true;
    public Vector2 popUpOffset;

    /// <summary>The card's offset when the bench is mirrored.</summary>
    public Vector2 popUpOffset2;
    public UiGroup titleBubble = null!;
    public Animator skeletonChildAnimator = null!;

    public int ferailleCost = 5;

    private _Sc_reloadCtPopUp? _sc_ctReloadPopUp;

    public override string? CurrentPrompt =>
        Launcher._sc_tacticalAbility is { RunsOut: true } ? base.CurrentPrompt : null;

    private static _Sc_tacticalAbilityLauncher Launcher => Sc_Cerveau.instance._sc_tacticalAbilityLauncher;

    public override void Interact()
    {
        if (!canInteract)
            return;
        var ability = Launcher._sc_tacticalAbility;
        ChoosePrice(ability);
        if (ability is not { RunsOut: true } || _Sc_moneyManager.instance.ferailleCount < ferailleCost)
        {
            if (ability is not null && _sc_ctReloadPopUp != null)
                _sc_ctReloadPopUp.reloadAnimNoMoney();
            _Sc_UiSoundsPlayer.instance.playCtReloadOff();
            return;
        }

        _Sc_UiSoundsPlayer.instance.playCtReload();
        Launcher.ctReloadUtilisation(reloadValue);
        _Sc_moneyManager.instance.removeMoney(0, 0, ferailleCost, playSound: false, fromShop: false);
        _Sc_AchievmentsManager.Report(Achievement.ScrapSpent, ferailleCost);
        skeletonChildAnimator.SetBool("active", true);
        RunAfter(etablisWFS, () => skeletonChildAnimator.SetBool("active", false));
        if (_sc_ctReloadPopUp == null)
            return;
        _sc_ctReloadPopUp.reloadAnim();
        _sc_ctReloadPopUp.setAbility(ability, ferailleCost);
    }

    protected override void OnArrived()
    {
        var ability = Launcher._sc_tacticalAbility;
        ChoosePrice(ability);
        titleBubble.Alpha = 0;
        if (_sc_ctReloadPopUp != null)
            return;
        var offset = skeletonChildAnimator.Entity.Scale.X > 0 ? popUpOffset : popUpOffset2;
        _sc_ctReloadPopUp = Pools.Place<_Sc_reloadCtPopUp>(PoolTags.CtReloadPopUpPooler, Position + offset);
        _sc_ctReloadPopUp?.activation();
        _sc_ctReloadPopUp?.setAbility(ability, ferailleCost);
    }

    protected override void OnLeft()
    {
        titleBubble.Alpha = 1;
        if (_sc_ctReloadPopUp != null)
            _sc_ctReloadPopUp.desactivation();
        _sc_ctReloadPopUp = null;
    }

    private void ChoosePrice(_Sc_tacticalAbility? ability)
    {
        if (ability is not null && Rarity.IsValid(ability.rarityFromObject))
            ferailleCost = Rarity.Choose(
                ability.rarityFromObject,
                ferailleCostCommon,
                ferailleCostEpic,
                ferailleCostLegendary
            );
    }
}
