namespace Korvan.Content;

/// <summary>Shows a hero faintly while the blink of a hit hides them, so that the player never loses their place.</summary>
public sealed class BlinkGhost(Rig figure) : Renderer
{
    private static readonly Color Faint = new(1.25f, 1.25f, 1.35f, 0.62f);

    public override Rect Bounds => figure.Renderer.Bounds;

    public override Rect? Figure => figure.Renderer.Figure;

    private static bool IsBlinking =>
        Sc_Cerveau.Exists
        && (Sc_Cerveau.instance._sc_piloteHealth.isBlinking || Sc_Cerveau.instance._sc_energieRobot.frameInvincible);

    public override void Draw(DrawList list)
    {
        if (!figure.Renderer.Enabled && IsBlinking)
            figure.Draw(list, figure.Entity.WorldMatrix, Faint);
    }
}
