namespace Korvan.Game;

/// <summary>The large portrait of the hero on show, with its level, experience and rank.</summary>
public sealed class _Sc_charSelectPortraitAnimations : WidgetDriver
{
    public HeroAnimList figures = null!;
    public HeroGauge gauge = null!;
    public readonly List<Entity> rankBorder = [];

    /// <summary>The size of each portrait, by hero id.</summary>
    public List<Vector2> sizeTable = [];

    public void setStartAnim(HeroDataAsset hero)
    {
        figures.ShowAnim(hero.HeroId);
        figures.figures[hero.HeroId].UiRect.Size = sizeTable[hero.HeroId];
        gauge.Show(hero.SavedLevel, hero.SavedExperience);
        HeroLevels.ShowRank(rankBorder, hero.SavedLevel);
        myAnimator.Play("charSelectKorvansPortraitStart");
    }
}
