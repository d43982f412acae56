namespace Korvan.Game;

/// <summary>The large portrait of the hero on show, with its level, experience and rank.</summary>
public sealed class _Sc_charSelectPortraitAnimations : WidgetDriver
{
    public HeroAnimList figures = null!;
    public HeroGauge gauge = null!;
    public readonly List<Entity> rankBorder = [];

    public void setStartAnim(HeroDataScriptableObject hero)
    {
        figures.ShowAnim(hero.HeroId);
        gauge.Show(hero.SavedLevel, hero.SavedExperience);
        HeroLevels.ShowRank(rankBorder, hero.SavedLevel);
        myAnimator.Play("charSelectKorvansPortraitStart");
    }
}
