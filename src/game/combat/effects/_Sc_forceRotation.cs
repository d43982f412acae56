namespace Korvan.Game;

/// <summary>Keeps its object upright whatever its parent does.</summary>
public sealed class _Sc_forceRotation : Component
{
    protected override void OnLateFrame() => Entity.Angle = 0;
}
