namespace Korvan.Content;

/// <summary>What enemies and props show of their wounds: a bar and floating numbers.</summary>
public static class HealthBars
{
    private const float CanvasScale = 0.05f;
    private const int PoisonMarks = 5;

    /// <summary>Two bars any closer are read as one.</summary>
    private const float BarGap = 0.6f;

    /// <summary>Far from rose, so that no bar is taken for a shot.</summary>
    private static readonly Color Health = Color.Hex(0xffc857);

    /// <summary>Makes an object a health bar, hidden until its owner pushes to it.</summary>
    /// <param name="holder">The child that the owner's layout keeps for it, placed above the owner.</param>
    /// <param name="width">In world units.</param>
    public static _Sc_enemyHealthBar AsHealthBar(this Entity holder, float width = 5.5f)
    {
        var canvas = holder.AsWorldCanvas(CanvasScale).Require<Canvas>();
        (canvas.SortingLayer, canvas.TakesPointer, canvas.Enabled) = (SortingLayer.Readouts, false, false);
        var back = holder.AddImage(null).Tinted(Palette.Ink).Sized(width / CanvasScale, 18);
        var group = back.Entity.Add<UiGroup>();
        back.Entity.Add(
            new GivesWay(
                Manners.HealthBar,
                () => canvas.Enabled ? back.UiRect.Bounds.Grown(BarGap / 2) : null,
                alpha => group.Alpha = alpha
            )
            {
                Owner = holder.Parent,
            }
        );
        var gauge = AddGauge(back.Entity.AddBox("Track").Stretched(4), markSide: 20);
        gauge.healthGauge.Color = Health;
        var protection = back
            .Entity.AddImage("icons/shield", 34)
            .At(Anchor.Left, -32)
            .Entity.Add(new UiGroup { Alpha = 0 });
        var blessing = back.Entity.AddImage("icons/map/power-up", 34).At(Anchor.Right, 32).Entity;
        blessing.Active = false;
        return holder.Add(
            new _Sc_enemyHealthBar
            {
                gauge = gauge,
                healthGaugeBG = back,
                buffCanvas = protection,
                S306buffIcon = blessing,
                normalColor = Health,
                dotColor = Palette.Mint,
                stunColor = Palette.CobaltLight,
            }
        );
    }

    /// <summary>Makes an object the point that damage numbers fly from.</summary>
    public static _Sc_damageDisplay AsDamageNumbers(this Entity holder) =>
        holder.Add(
            new _Sc_damageDisplay
            {
                dotColor = Palette.Mint,
                stunColor = Palette.CobaltLight,
                critColor = Palette.Highlight,
                chirColor = Palette.Saffron,
                xOffset = 0.5f,
                yOffset = 0.3f,
            }
        );

    /// <summary>Fills a track with the parts of a gauge. The afflictions hang below it, or stand on it.</summary>
    internal static HealthGauge AddGauge(Entity track, float markSide, bool marksAbove = false)
    {
        // Faint, since it stays for as long as hits keep coming and must not be taken for health.
        var remnant = track.AddImage(null).Tinted(Palette.Ivory.WithAlpha(0.3f)).Stretched();
        var fill = track.AddImage(null).Stretched();
        track.AddImage(null).Tinted(Palette.Ink.WithAlpha(0.28f)).Spanning(Vector2.Zero, new(1, 0.35f));
        var cursor = track.AddImage(null).Spanning(Vector2.Zero, Anchor.TopLeft, new Insets(-2, 0)).Entity;

        var (edge, outwards) = marksAbove ? (Anchor.TopLeft, markSide) : (Anchor.BottomLeft, -markSide);
        var impious = track
            .AddImage(null)
            .Tinted(Palette.Ink)
            .Spanning(edge, edge + Vector2.UnitX, new Insets(-2, -markSide * 0.25f))
            .Entity;
        impious.UiRect.Offset = new(0, outwards * 0.45f);
        impious.Active = false;
        var gauge = new HealthGauge
        {
            healthGaugeRemnant = remnant,
            healthGauge = fill,
            damageCursor = cursor.Add(new UiGroup { Alpha = 0 }),
            necrososisParent = impious,
            impiousFill = impious.AddImage(null).Tinted(Palette.Violet).Stretched(2),
            stackRemnance = true,
            totalTimeRemnant = 0.5f,
            totalTimeDamageSign = 0.15f,
            speedAlphaCursor = 5,
            punchScale = new(1, 0.2f),
            duration = 0.25f,
        };
        for (int i = 0; i < PoisonMarks; i++)
        {
            var mark = track.AddImage("icons/poison", markSide).At(edge, i * markSide * 0.8f, outwards * 1.7f).Entity;
            mark.Active = false;
            gauge.poisonStackObject.Add(mark);
        }
        return gauge;
    }
}
