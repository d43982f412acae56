namespace Korvan.Content;

/// <summary>Hides a sign over an enemy while it would lie on the hero or their gun.</summary>
public sealed class OffTheHero(Renderer sign) : Component
{
    protected override void OnLateFrame() => sign.Enabled = !sign.Bounds.CoversHero();
}
