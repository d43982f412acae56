namespace Korvan.Game;

/// <summary>A hero's level and experience, as the selection and reward screens show them.</summary>
public sealed record HeroGauge(Label levelText, Label xpText, Image xpGaugeFill, Entity Track)
{
    public void Show(int level, float experience)
    {
        float required = _Sc_KorvansExperience.instance.GetrequiredXp(level);
        levelText.Text = $"{level}";
        xpText.Text = required > 0 ? $"{(int)experience}/{(int)required}" : "";
        xpGaugeFill.Fill = required > 0 ? experience / required : 0;
        xpText.Entity.Active = Track.Active = level < HeroLevels.Max;
    }
}
