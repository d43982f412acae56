namespace Korvan.Content;

/// <summary>Says what an object is to whatever could hide it, and where in the world its picture is.</summary>
/// <param name="picture">Gives nothing while it is not shown. A class of its own can tell it by <see cref="Picture"/> instead.</param>
public class InSight(Seen kind, Func<Rect?>? picture = null) : Component
{
    /// <summary>The share of a warning ring's width that its sign takes.</summary>
    private static readonly Vector2 WarningSign = new(0.12f, 0.32f);

    /// <summary>A label any nearer to a card is taken for a part of it.</summary>
    private const float CardGap = 1.5f;

    public Seen Kind { get; } = kind;

    public virtual Rect? Picture => picture?.Invoke();

    /// <summary>Marks something whose picture keeps to its object.</summary>
    /// <param name="area">Around the object's position.</param>
    /// <param name="shownBy">What draws it, if that is switched off at times.</param>
    public static void Mark(Entity thing, Seen kind, Rect area, Component? shownBy = null) =>
        thing.Add(new InSight(kind, () => shownBy is null || shownBy.IsRunning ? area.Moved(thing.Position) : null));

    /// <summary>Marks a speech bubble or a board in the world.</summary>
    public static void MarkCard(Entity card) =>
        card.Add(new InSight(Seen.Card, () => card.UiRect.Bounds.Grown(CardGap)));

    /// <summary>Marks the sign in the middle of a warning ring.</summary>
    /// <param name="width">The ring's.</param>
    public static void MarkWarning(Entity ring, float width, Component? picture = null) =>
        Mark(ring, Seen.Warning, Rect.Around(Vector2.Zero, WarningSign * width), picture);

    /// <summary>Marks a figure that is no enemy.</summary>
    public static void MarkLandmark(Rig figure) => Mark(figure.Entity, Seen.Landmark, figure.LocalBounds);

    /// <summary>Marks a piece of a level.</summary>
    public static void MarkLandmark(SpriteRenderer piece) => Mark(piece.Entity, Seen.Landmark, piece.Sprite!.Bounds);
}
