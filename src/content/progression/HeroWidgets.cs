namespace Korvan.Content;

/// <summary>What the selection and reward screens both show of a hero.</summary>
public static class HeroWidgets
{
    private static readonly Color[] RankColors = [Palette.ClayLight, Palette.SteelLight, Palette.Gold, Palette.Violet];

    /// <summary>The five figures on a pool of light, of which the rules show one.</summary>
    public static HeroAnimList AddHeroFigures(this Entity parent, float side)
    {
        var stage = parent.AddChild("Figures").Sized(side);
        stage.AddHalo(Palette.Cobalt.WithAlpha(0.7f), side * 1.5f);
        var list = stage.Add<HeroAnimList>();
        foreach (var model in Korvans.All)
            list.figures.Add(stage.AddImage($"creatures/korvan-{model.Name}-front", side).Entity);
        return list;
    }

    /// <summary>A row of stars for each rank, all hidden.</summary>
    public static Entity AddRankMarks(this Entity parent, List<Entity> marks)
    {
        var holder = parent.AddChild("Ranks").Sized(200, 44);
        foreach (var (rank, color) in RankColors.Index())
        {
            var stars = holder.AddRow(2);
            for (int i = 0; i <= rank; i++)
                stars.AddImage("icons/rank", 44).Tinted(color);
            stars.Active = false;
            marks.Add(stars);
        }
        return holder;
    }

    /// <summary>Fills a box with the level, the experience and their bar.</summary>
    public static HeroGauge AsHeroGauge(this Entity box, float width)
    {
        var level = box.Sized(width, 76).AddRow(10).At(Anchor.TopLeft, 6);
        level.AddLocalised("levelSystemLevel", TextStyles.Caption);
        var bar = box.AddBar(Palette.Mint, width, value: 0).At(Anchor.Bottom);
        bar.Enabled = bar.Trail.Enabled = false;
        return new(
            level.AddText("0", TextStyles.Heading),
            box.AddText("", TextStyles.Secondary, 200).Aligned(Anchor.Right).At(Anchor.TopRight, -6, -10),
            bar.Fill,
            bar.Entity
        );
    }
}
