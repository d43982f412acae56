namespace Korvan.Content;

/// <summary>
/// Fades a part of the HUD while something that the player should see is behind it: in a fight half of a hero, an enemy
/// or a turret, at other times any of loot or a landmark. Enemy shots need no fade, since they are drawn over the HUD.
/// What the player lives by makes itself small in place of that.
/// </summary>
public sealed class SheerOverFight(UiGroup group, UiRect[] areas) : Component
{
    /// <summary>Out of sight, since a ghost of it would tangle with what is behind. At 0 its buttons would take no touch.</summary>
    private const float FadedAlpha = 0.004f;

    /// <summary>Almost at once, since half-faded text is only in the way.</summary>
    private const float FadeSpeed = 25;

    /// <summary>Just slow enough for the eye to follow.</summary>
    private const float ResizeSpeed = 16;

    /// <summary>It stays away for as long as this, so that a restless crowd does not make it flicker.</summary>
    private const float ReturnSeconds = 0.5f;

    /// <summary>How near a head may come before it counts as behind the part, which takes a moment to go.</summary>
    private const float Approach = 2;

    private static readonly List<SheerOverFight> Parts = [];

    private readonly UiRect[] areas = areas;
    private float alpha = 1;
    private float hidAt = float.NegativeInfinity;

    /// <summary>Sets the size of a part that never fades, from 0 for the smallest to 1.</summary>
    public Action<float>? Resize { get; set; }

    /// <summary>Whether it makes room for any head in a fight. At other times only its line of text gives way.</summary>
    public bool OnlyInFight { get; set; }

    /// <summary>Whether in a fight it gives way to any part of whoever fights, and to a shot.</summary>
    public bool HidesNothing { get; set; }

    /// <summary>Where a line of text lies, which goes for any figure that so much as touches it.</summary>
    public UiRect? Line { get; set; }

    /// <summary>Gives a widget a group, which fades for what is behind any of the areas.</summary>
    public static SheerOverFight AddTo(Entity widget, params UiRect[] areas) =>
        widget.Add(new SheerOverFight(widget.Add<UiGroup>(), areas));

    /// <summary>How much of a box in the world lies under the HUD, as an area.</summary>
    /// <param name="always">Whether a part counts that has faded for the time being.</param>
    public static float Under(Rect box, bool always = true)
    {
        if (Camera.Main is not { } camera)
            return 0;
        float covered = 0;
        foreach (var part in Scene.All(Parts))
        foreach (var area in part.areas)
            covered +=
                always || part.Resize != null || part.alpha > FadedAlpha ? area.Bounds.InWorld(camera).Shared(box) : 0;
        Parts.Clear();
        return covered;
    }

    protected override void OnLateFrame()
    {
        if (Camera.Main is { } camera && HidesAnything(camera))
            hidAt = Time.RealNow;
        float wanted = Time.RealNow - hidAt < ReturnSeconds ? FadedAlpha : 1;
        alpha = Maths.MoveTowards(alpha, wanted, (Resize is null ? FadeSpeed : ResizeSpeed) * Time.RealDelta);
        if (Resize is null)
            group.Alpha = alpha;
        else
            Resize(Maths.SmoothStep(alpha));
    }

    private bool HidesAnything(Camera camera)
    {
        bool inFight = CardInFight.IsOn;
        if (Line is { } line)
        {
            var words = line.Bounds.InWorld(camera);
            if (inFight ? words.TouchesEnemy() : words.CoversLoot() || KeptInSight.AnyIn(words))
                return true;
        }
        if (OnlyInFight && !inFight)
            return false;
        foreach (var area in areas)
        {
            var box = area.Bounds.InWorld(camera);
            if (
                inFight
                    ? box.HidesFigure()
                        || KeptInSight.AnyFighterBehind(box)
                        || (OnlyInFight && box.Grown(Approach).Intersection(camera.View).CoversHead())
                        || (HidesNothing && box.CoversAnyFighter())
                    : box.CoversLoot() || KeptInSight.AnyIn(box)
            )
                return true;
            // The others may shrink with the part, which would then have nothing to hide and grow again.
            if (Resize != null)
                break;
        }
        return false;
    }
}
