namespace Korvan.Content;

/// <summary>Shows the player through a boss that stands in front of them.</summary>
public sealed class HiddenHero(BossDemise boss) : Renderer
{
    private static readonly Color Ghost = Color.White.WithAlpha(0.8f);

    public override Rect Bounds => boss.Figure is { } figure ? figure.Renderer.Bounds : default;

    public override void Draw(DrawList list)
    {
        var body = Sc_Cerveau.instance.Gun.Parent!;
        if (
            boss.Figure is not { } figure
            || body.Position.Y < figure.Position.Y + figure.Offset.Y
            || !Bounds.Contains(body.Position)
        )
            return;
        var hero = body[BodyLayout.Skeleton].Require<Rig>();
        var isBlinking = BlinkGhost.Shows(hero);
        if (hero.Renderer.IsRunning || isBlinking)
            hero.Draw(list, hero.Entity.WorldMatrix, Ghost, flash: isBlinking ? BlinkGhost.Pallor : default);
    }
}
