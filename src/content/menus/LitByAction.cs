namespace Korvan.Content;

/// <summary>Lights a menu's arrows whenever their axis is pushed.</summary>
public sealed class LitByAction : Component
{
    private const int Lit = 1;

    public required string Action { get; init; }

    public required _Sc_MenuInputArrows Arrows { get; init; }

    protected override void OnFrame()
    {
        if (Arrows.State != Lit && Input.Axis(Action) != 0)
            Arrows.setState(Lit);
    }
}
