namespace Korvan.Game;

/// <summary>The circle that an overlap task last tested, kept for debugging.</summary>
public sealed class _Sc_DrawGizmos : Component
{
    public bool showGizmo = true;
    public Vector2 debugPosition;
    public float radius = 4;
}
