namespace Korvan.Game;

/// <summary>An earlier panel with a portrait and a health bar for each body, the active one first.</summary>
public sealed class _Sc_SwitchCharacterHud : Component
{
    public _Sc_PlayerHealthHud aciveHealthBar = null!;
    public _Sc_PlayerHealthHud standByHealthBar = null!;
    public Image activeCharaPortrait = null!;
    public Image inactiveCharaPortrait = null!;

    private Sprite? char1Portrait;
    private Sprite? char2Portrait;

    public void applyPortrait(Sprite char1Image, Sprite char2Image)
    {
        activeCharaPortrait.Sprite = char1Portrait = char1Image;
        inactiveCharaPortrait.Sprite = char2Portrait = char2Image;
    }

    public void switchHud(int charActif)
    {
        aciveHealthBar.SetCharaToObserve(charActif);
        standByHealthBar.SetCharaToObserve(1 - charActif);
        (activeCharaPortrait.Sprite, inactiveCharaPortrait.Sprite) =
            charActif == 0 ? (char1Portrait, char2Portrait) : (char2Portrait, char1Portrait);
    }
}
