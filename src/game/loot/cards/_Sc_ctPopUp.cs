namespace Korvan.Game;

/// <summary>The card of a tactical ability.</summary>
public sealed class _Sc_ctPopUp : PickUpCard
{
    public Label abilityNumberOfUse = null!;
    public _Sc_tacticalAbility? _sc_tacticalAbilityData;

    public void setAbility(_Sc_tacticalAbility? ability, bool hasPrice, Label? priceText)
    {
        if (ability is null)
            return;
        Describe(
            ability.abilityName,
            ability.abilityDescription,
            ability.abilitySprite,
            ability.rarityFromObject,
            ["PopUpTacticalCommon", "PopUpTacticalEpic", "PopUpTacticalLegendary"]
        );
        abilityNumberOfUse.Text = $"| x{ability.abilityNumberOfUse}";
        ShowPrice(hasPrice, priceText);
    }

    protected override void Preview() => setAbility(_sc_tacticalAbilityData, hasPrice: false, priceText: null);
}
