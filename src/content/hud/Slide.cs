namespace Korvan.Content;

/// <summary>The moving inside of a widget. Rules fade the widget's own group, so its animator moves this one.</summary>
public sealed class Slide
{
    private const float Seconds = 0.25f;

    private readonly UiGroup group;
    private readonly Vector2 away;

    /// <param name="widget">Gets a group, and a child that covers it.</param>
    /// <param name="x">How far right the content stands while hidden.</param>
    /// <param name="y">How far up.</param>
    public Slide(Entity widget, float x = 0, float y = 0)
    {
        Widget = widget;
        widget.Add<UiGroup>();
        group = widget.AddGroup("Content");
        away = new(x, y);
    }

    public Entity Widget { get; }
    public Entity Content => group.Entity;
    public bool IsSeen =>
        Widget.ActiveInScene
        && Widget.Get<Canvas>() is not { Enabled: false }
        && group.Alpha * Widget.Require<UiGroup>().Alpha > 0;
    public Clip Hidden => new Clip().Float(Fade, (0, 0));
    public Clip In =>
        new Clip().Eased(Ease.Out).Float(Fade, (0, 0), (Seconds, 1)).Vector(Move, (0, away), (Seconds, Vector2.Zero));
    public Clip Out =>
        new Clip().Float(Fade, (0, 1), (Seconds, 0)).Eased(Ease.In).Vector(Move, (0, Vector2.Zero), (Seconds, away));

    /// <summary>Comes in on any of the first conditions and leaves on any of the second.</summary>
    public Animator Between(When[] shows, When[] hides, bool startsShown = false)
    {
        var controller = new AnimatorController();
        if (startsShown)
            controller.State("shown");
        var hidden = controller.State("hidden").Plays(Hidden);
        var shown = controller.State("shown").Plays(In);
        var leaving = controller.State("leaving").Plays(Out);
        foreach (var show in shows)
        {
            hidden.To("shown", show);
            leaving.To("shown", show);
        }
        foreach (var hide in hides)
            shown.To("leaving", hide);
        return Run(controller);
    }

    /// <summary>Comes in with one bool and leaves with another.</summary>
    public Animator Between(string show, string hide, bool startsShown = false) =>
        Between([When.True(show)], [When.True(hide)], startsShown);

    /// <summary>In real time, since menus move the HUD while the game stands still.</summary>
    public Animator Run(AnimatorController controller) => Widget.Animated(controller, realTime: true);

    private void Fade(float alpha) => group.Alpha = alpha;

    private void Move(Vector2 offset) => Content.UiRect.Offset = offset;
}
