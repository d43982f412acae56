namespace Korvan.Game;

/// <summary>Drives the glyph under a dome or a torpedo strike.</summary>
public sealed class _Sc_droneShieldGlyphAnimations : StartDeathAnimations
{
    protected override float StartSeconds => 0.25f;
}
