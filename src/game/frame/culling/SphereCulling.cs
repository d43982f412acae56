namespace Korvan.Game;

/// <summary>Tells a subclass whether the camera sees a circle, which stays where it was last set.</summary>
public abstract class SphereCulling : Component
{
    public float cullingRadius = 10;

    private Vector2? centre;
    private bool seen;

    /// <summary>Moves the circle to where the entity is now.</summary>
    public virtual void setTarget()
    {
        if (!_Sc_camera.Exists)
            return;
        centre = Position;
        Cull(seen = IsSeen(Position));
    }

    public void desacRenderer() => Cull(visible: false);

    protected abstract void Cull(bool visible);

    protected static void ShowRenderers(Entity root, bool shown)
    {
        foreach (var renderer in root.GetAllInChildren<Renderer>(includeInactive: true))
            renderer.Enabled = shown;
    }

    protected override void OnEnabled()
    {
        if (centre == null)
            setTarget();
    }

    protected override void OnDisabled()
    {
        if (centre != null)
            Cull(seen = true);
    }

    protected override void OnLateFrame()
    {
        if (centre is { } point && _Sc_camera.Exists && IsSeen(point) != seen)
            Cull(seen = !seen);
    }

    private bool IsSeen(Vector2 point) =>
        Vector2.Distance(_Sc_camera.instance.cameraComp.View.Clamp(point), point) <= cullingRadius;
}
