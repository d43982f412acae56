namespace Korvan.Engine;

/// <summary>A component that is drawn while it is enabled and active.</summary>
public abstract class Renderer : Component
{
    private static long serials;

    private bool wasVisible;

    /// <summary>Raised at the end of the frame in which <see cref="IsVisible"/> turns true, with or without a screen.</summary>
    public event Action? BecameVisible;

    /// <summary>Raised at the end of the frame in which <see cref="IsVisible"/> turns false, also by being switched off.</summary>
    public event Action? BecameInvisible;

    public SortingLayer SortingLayer { get; set; } = SortingLayer.Midground;

    /// <summary>Higher is in front, within the layer. Ties go to the renderer that was made later.</summary>
    public int Order { get; set; }

    /// <summary>Added to the object's height when sorting by y, for a thing whose feet are not at its origin.</summary>
    public float SortOffset { get; set; }

    public Emission? Emission { get; set; }

    /// <summary>A box in world space around everything that it draws.</summary>
    public abstract Rect Bounds { get; }

    /// <summary>An overlay ignores cameras: it draws last, by <see cref="Order"/>, in screen pixels from the bottom left.</summary>
    public virtual bool IsOverlay => false;

    /// <summary>Whether it is running and in the view of some camera.</summary>
    public bool IsVisible => IsRunning && (IsOverlay || Camera.AnySees(this));

    internal long Serial { get; } = NextSerial();

    internal bool IsWatched => BecameVisible != null || BecameInvisible != null;

    /// <summary>Adds its quads, in world space. It is called once for each camera, or never, so it must change nothing.</summary>
    public abstract void Draw(DrawList list);

    internal static long NextSerial() => ++serials;

    /// <summary>Raises the notice that is due, and says whether the renderer is visible.</summary>
    internal bool RefreshVisibility()
    {
        bool visible = IsVisible;
        if (visible == wasVisible)
            return visible;
        wasVisible = visible;
        (visible ? BecameVisible : BecameInvisible)?.Invoke();
        return visible;
    }
}
