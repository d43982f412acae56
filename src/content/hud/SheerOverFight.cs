namespace Korvan.Content;

/// <summary>Fades a part of the HUD while the hero, an enemy or an enemy's shot is behind it in a fight, or a turret at any time.</summary>
public sealed class SheerOverFight(UiGroup group, UiRect[] areas) : Component
{
    private const float OverFigureAlpha = 0.28f;

    /// <summary>A shot is bright enough to show through more.</summary>
    private const float OverShotAlpha = 0.45f;
    private const float FadeSpeed = 10;

    /// <summary>Slow, so that a stream of shots does not make it flicker.</summary>
    private const float ReturnSpeed = 2;

    private float alpha = 1;

    /// <summary>A group by which the rules fade the same part. The two fades do not add up.</summary>
    public UiGroup? RulesFade { get; set; }

    public bool FadesForShots { get; set; } = true;

    /// <summary>Gives a widget a group, which fades for what is behind any of the areas.</summary>
    public static SheerOverFight AddTo(Entity widget, params UiRect[] areas) =>
        widget.Add(new SheerOverFight(widget.Add<UiGroup>(), areas));

    protected override void OnLateFrame()
    {
        float wanted = WantedAlpha();
        alpha = Maths.MoveTowards(alpha, wanted, (wanted < alpha ? FadeSpeed : ReturnSpeed) * Time.RealDelta);
        group.Alpha = RulesFade is { Alpha: > 0 and var faded } ? alpha / faded : alpha;
    }

    private float WantedAlpha()
    {
        if (Camera.Main is not { } camera)
            return 1;
        bool inFight = CardInFight.IsOn;
        float wanted = 1;
        foreach (var area in areas)
        {
            var box = Rect.Between(camera.ScreenToWorld(area.Bounds.Min), camera.ScreenToWorld(area.Bounds.Max));
            if (KeptInSight.AnyIn(box) || (inFight && (box.CoversBody() || box.CoversArrival() || box.CoversHero())))
                return OverFigureAlpha;
            if (inFight && FadesForShots && box.CoversShot())
                wanted = OverShotAlpha;
        }
        return wanted;
    }
}
