namespace Korvan.Engine;

/// <summary>
/// Lays out and draws the graphics on and below its object, parents first and children in their order. A screen
/// canvas covers the window, and its world units are pixels. Disabling a canvas hides it and leaves its objects active;
/// that is all that a canvas inside another does.
/// </summary>
public sealed class Canvas : Renderer
{
    /// <summary>A screen canvas is at least this large in its own units, and grows along one side to the window's shape.</summary>
    public static readonly Vector2 ReferenceSize = new(1920, 1080);

    /// <summary>World units allowed around the rectangles for text that runs over them.</summary>
    private const float Overhang = 12;

    private Rect bounds;

    public Canvas() => SortingLayer = SortingLayer.UI;

    /// <summary>Pixels to one unit of a screen canvas.</summary>
    public static float ScreenScale => Math.Min(Screen.Size.X / ReferenceSize.X, Screen.Size.Y / ReferenceSize.Y);

    /// <summary>Whether it lives in the world at its object's pose and scale, rather than on the screen.</summary>
    public bool InWorld { get; init; }

    /// <summary>When false, the pointer passes through all of it, and the focused control hears no submit.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>The camera through which the pointer meets a world canvas; the main one if unset.</summary>
    public Camera? PointerCamera { get; set; }

    public override bool IsOverlay => !InWorld;

    public override Rect Bounds => bounds;

    private bool IsOutermost => ReferenceEquals(Of(Entity), this);

    private Camera? Viewer => PointerCamera != null ? PointerCamera : Camera.Main;

    /// <summary>The canvas that draws an object: the outermost one on or above it.</summary>
    public static Canvas? Of(Entity entity)
    {
        Canvas? outermost = null;
        for (var at = entity; at is not null; at = at.Parent)
            outermost = at.Get<Canvas>() ?? outermost;
        return outermost;
    }

    /// <summary>The world point of this canvas that lies under a pixel.</summary>
    public Vector2 FromScreen(Vector2 pixel) => InWorld && Viewer is { } camera ? camera.ScreenToWorld(pixel) : pixel;

    public override void Draw(DrawList list)
    {
        if (IsOutermost)
            Draw(Entity, list, InWorld ? Surroundings.Of(Entity.Parent).Alpha : 1);
    }

    internal void LayOut()
    {
        if (!IsOutermost)
            return;

        CoverScreen();
        UiLayout.Rebuild(Entity);
        if (InWorld)
            bounds = Extent(Entity, Rect.Around(Entity.Position, Vector2.Zero)).Grown(Overhang);
    }

    internal Entity? HitTest(Vector2 pixel)
    {
        if (!TakesPointer)
            return null;
        var isSeen = !InWorld || (Viewer is { IsRunning: true } camera && camera.Shows(Entity));
        return isSeen && IsOutermost ? HitTest(Entity, FromScreen(pixel)) : null;
    }

    internal bool IsInFrontOf(Canvas other) =>
        InWorld != other.InWorld ? other.InWorld : new DrawOrder(this).CompareTo(new DrawOrder(other)) > 0;

    protected override void OnEnabled()
    {
        UiSystem.Current.Canvases.Add(this);
        LayOut();
    }

    protected override void OnDisabled() => UiSystem.Current.Canvases.Remove(this);

    private static void Draw(Entity entity, DrawList list, float alpha)
    {
        if (entity.Get<UiGroup>() is { Enabled: true } group)
            alpha *= group.Alpha;
        if (alpha <= 0)
            return;

        var mask = entity.Get<Mask>() is { Enabled: true } found ? found : null;
        if (mask is not null)
            list.PushClip(mask.UiRect.Bounds);
        var painter = new Painter(list, entity.WorldMatrix, alpha);
        Paint(entity, painter, backdrops: true);
        Paint(entity, painter, backdrops: false);
        foreach (var child in entity.Children)
        {
            if (UiLayout.IsShown(child))
                Draw(child, list, alpha);
        }
        if (mask is not null)
            list.PopClip();
    }

    private static void Paint(Entity entity, Painter painter, bool backdrops)
    {
        foreach (var component in entity.Components)
        {
            if (component is Graphic { Enabled: true } graphic && graphic.IsBackdrop == backdrops)
                graphic.Paint(painter);
        }
    }

    private static Entity? HitTest(Entity entity, Vector2 point)
    {
        if (
            entity.Get<Canvas>() is { TakesPointer: false }
            || entity.Get<UiGroup>() is { Enabled: true, LetsPointerThrough: true }
        )
            return null;
        if (entity.Get<Mask>() is { Enabled: true } mask && !mask.UiRect.Contains(point))
            return null;

        for (var i = entity.ChildCount - 1; i >= 0; i--)
        {
            if (UiLayout.IsShown(entity[i]) && HitTest(entity[i], point) is { } hit)
                return hit;
        }
        return TakesPointerItself(entity) && entity.UiRect.Contains(point) ? entity : null;
    }

    /// <summary>A graphic takes the pointer if asked to. So does any handler's object, unless its graphic is switched off.</summary>
    private static bool TakesPointerItself(Entity entity)
    {
        if (entity.Get<Graphic>() is { } graphic && (graphic.TakesPointer || !graphic.Enabled))
            return graphic.Enabled;

        foreach (var component in entity.Components)
        {
            if (
                component
                is { Enabled: true }
                    and (IPointerDownHandler or IPointerEnterHandler or IClickHandler or IDragHandler)
            )
                return true;
        }
        return false;
    }

    private static Rect Extent(Entity entity, Rect extent)
    {
        if (entity.Get<UiRect>() is { } rect)
            extent = extent.Union(rect.Bounds);
        foreach (var child in entity.Children)
        {
            if (child.Active)
                extent = Extent(child, extent);
        }
        return extent;
    }

    private void CoverScreen()
    {
        if (InWorld)
            return;

        bounds = new Rect(Vector2.Zero, Screen.Size);
        var scale = new Vector2(ScreenScale);
        if (Entity.Scale != scale)
            Entity.Scale = scale;
        if (Entity.Position != bounds.Centre)
            Entity.Position = bounds.Centre;
        Entity.UiRect.Size = Screen.Size / scale;
    }
}
