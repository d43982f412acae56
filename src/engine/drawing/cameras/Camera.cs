namespace Korvan.Engine;

/// <summary>An upright, flat view of the world, centred on its object. Screen points are pixels from the bottom left.</summary>
public sealed class Camera : Component
{
    private Vector2? lastPosition;

    /// <summary>The running camera that is marked <see cref="IsMain"/>, if there is one.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in Running)
            {
                if (camera.IsMain)
                    return camera;
            }
            return null;
        }
    }

    /// <summary>Marks the game's own view: the one that <see cref="PostEffects"/> apply to.</summary>
    public bool IsMain { get; set; }

    /// <summary>Half the height of the view, in world units.</summary>
    public float Size { get; set; } = 28;

    /// <summary>Cameras draw from the lowest depth to the highest.</summary>
    public float Depth { get; set; }

    /// <summary>The layers of the objects that it sees.</summary>
    public LayerMask Mask { get; set; } = LayerMask.All;

    /// <summary>What lies behind everything. Unless it is opaque, cameras of lower depth show through.</summary>
    public Color Background { get; set; } = new(0.055f, 0.05f, 0.11f, 1);

    /// <summary>The picture to draw into, or null for the screen.</summary>
    public RenderTarget? Target { get; set; }

    public RenderQuality Quality { get; set; }

    public Vector2 PixelSize => Target != null ? new(Target.Width, Target.Height) : Screen.Size;

    /// <summary>Width over height.</summary>
    public float Aspect => PixelSize.X / PixelSize.Y;

    /// <summary>The area of the world that it shows.</summary>
    public Rect View
    {
        get
        {
            var reach = new Vector2(Size * Aspect, Size);
            return new Rect(Entity.Position - reach, Entity.Position + reach);
        }
    }

    internal static List<Camera> Running => World.Service<DrawingService>().Cameras;

    /// <summary>How far it moved in the last frame.</summary>
    internal Vector2 Motion { get; private set; }

    public Vector2 WorldToScreen(Vector2 point) => WorldToViewport(point) * PixelSize;

    public Vector2 ScreenToWorld(Vector2 pixel) => ViewportToWorld(pixel / PixelSize);

    /// <summary>Gives (0, 0) at the bottom left of the view and (1, 1) at its top right.</summary>
    public Vector2 WorldToViewport(Vector2 point) => (point - View.Min) / View.Size;

    public Vector2 ViewportToWorld(Vector2 fraction) => View.Min + fraction * View.Size;

    protected override void OnEnabled() => Running.Add(this);

    protected override void OnDisabled()
    {
        Running.Remove(this);
        lastPosition = null;
    }

    internal static bool AnySees(Renderer renderer)
    {
        foreach (var camera in Running)
        {
            if (camera.Shows(renderer.Entity) && camera.View.Overlaps(renderer.Bounds))
                return true;
        }
        return false;
    }

    internal bool Shows(Entity entity) => Mask.Contains(entity.Layer);

    internal void TrackMotion()
    {
        Motion = Entity.Position - (lastPosition ?? Entity.Position);
        lastPosition = Entity.Position;
    }
}
