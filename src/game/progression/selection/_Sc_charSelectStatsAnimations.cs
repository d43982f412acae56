namespace Korvan.Game;

/// <summary>The four ratings of the hero on show, and what its attacks do.</summary>
public sealed class _Sc_charSelectStatsAnimations : WidgetDriver
{
    public Image offenseStat = null!;
    public Image rangeStat = null!;
    public Image mobilityStat = null!;
    public Image easyStat = null!;
    public _Sc_LoadTextlanguage description = null!;

    public void setStartAnim(HeroDataAsset hero)
    {
        offenseStat.Fill = hero.Offense;
        rangeStat.Fill = hero.Range;
        mobilityStat.Fill = hero.Mobility;
        easyStat.Fill = hero.EaseOfUse;
        description.setText(hero.HeroDescription);
        myAnimator.Play("charSelect_korvansStatsStart");
    }
}
