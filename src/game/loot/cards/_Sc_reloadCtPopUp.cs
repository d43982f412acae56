namespace Korvan.Game;

/// <summary>The reload bench's card: the equipped ability, its uses, and the price of one more.</summary>
public sealed class _Sc_reloadCtPopUp : WorldCard
{
    private const float IdleDelay = 1;
    private const int PreviewCost = 5;
    private static readonly string[] States = ["start", "idle", "activation", "activationNoMoney"];

    public Image ctPicto = null!;
    public Image hexaContour = null!;

    public Label abilityNumberOfUse = null!;
    public Entity priceGroup = null!;
    public Label feraillePrice = null!;
    public Entity emptyDescription = null!;
    public Animator myAnimator = null!;
    public Sprite? videSprite;
    public _Sc_tacticalAbility? _sc_tacticalAbilityData;

    private int ferailleCost;
    private bool alreadyOpen;

    protected override void OnDeactivated() => alreadyOpen = false;

    public void activation()
    {
        if (alreadyOpen)
            return;
        alreadyOpen = true;
        SetOpen(true);
        Animate("start");
    }

    public void setAbility(_Sc_tacticalAbility? ability, int cost)
    {
        if (ability is null)
        {
            Show("ctEmptyName", "?", videSprite, Rarity.Common, isEmpty: true);
            return;
        }
        ferailleCost = cost;
        setValues(ability);
    }

    public void setValues(_Sc_tacticalAbility ability)
    {
        Show(
            ability.abilityName,
            $"x{ability.abilityNumberOfUse}",
            ability.abilitySprite,
            ability.rarityFromObject,
            isEmpty: false
        );
        priceGroup.Active = ability.RunsOut;
        feraillePrice.Text = $"{ferailleCost}";
        feraillePrice.Color =
            _Sc_moneyManager.instance.ferailleCount >= ferailleCost ? Color.White : new Color(1, 0, 0);
    }

    public void reloadAnim() => Replay("activation", "ReloadCT_PopUpParentActivation");

    public void reloadAnimNoMoney() => Replay("activationNoMoney", "ReloadCT_PopUpParentActivationNoMoney");

    protected override void Preview() => setAbility(_sc_tacticalAbilityData, PreviewCost);

    private void Show(string nameKey, string uses, Sprite? picture, int rarity, bool isEmpty)
    {
        look.Show(rarity);
        hexaContour.Color = look.ColorOf(rarity);
        _sc_loadTextLanguageName.setText(nameKey);
        abilityNumberOfUse.Text = uses;
        ctPicto.Sprite = picture;
        (priceGroup.Active, emptyDescription.Active) = (!isEmpty, isEmpty);
    }

    private void Replay(string flag, string state)
    {
        if (myAnimator.GetBool(flag))
            myAnimator.Play(state);
        Animate(flag);
    }

    private void Animate(string flag)
    {
        myAnimator.SetOnly(flag, States);
        StopAll();
        RunAfter(IdleDelay, () => myAnimator.SetOnly("idle", States));
    }
}
