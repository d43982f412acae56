namespace Korvan.Game;

/// <summary>The look of a robot button: its portrait stands out under the focus, and is ringed once chosen.</summary>
public sealed class _Sc_charSelectEnvoieAnim : WidgetDriver
{
    public Image portrait = null!;
    public Color restingTint = Color.White;

    private bool isSelected;
    private bool isLastChoice;

    public OnSelectPerso _sc_onSelectPerso => Require<OnSelectPerso>();

    public void PersoButtonSelect() => Show(selected: true, isLastChoice);

    public void PersoButtonUnselect() => Show(selected: false, isLastChoice);

    public void PersoButtonPressed() => Show(isSelected, chosen: true);

    /// <summary>Another robot has been chosen.</summary>
    public void Release() => Show(isSelected, chosen: false);

    private void Show(bool selected, bool chosen)
    {
        (isSelected, isLastChoice) = (selected, chosen);
        var hero = _sc_onSelectPerso.heroData;
        portrait.Sprite = chosen ? hero.HeroIconSelected : hero.HeroIcon;
        portrait.Color = selected || chosen ? Color.White : restingTint;
        myAnimator.SetBool("isPressed", chosen);
        if (chosen)
            myAnimator.SetLayerWeight(OnSelectPerso.LivelyLayer, 1);
    }
}
