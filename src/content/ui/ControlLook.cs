namespace Korvan.Content;

/// <summary>Shows a control's state: its face and lettering change, it springs in size, and it glows behind while lit.</summary>
public sealed class ControlLook : Graphic
{
    private const float Stiffness = 900;
    private const float Damping = 30;
    private const float LongestStep = 1 / 40f;
    private const float PressedDrop = 6;
    private const float GlowRate = 9;
    private const float GlowReach = 70;
    private const float PulseRate = 4;

    private readonly Sprite glow = Art.Sprite("fx/glow");
    private Selectable control = null!;
    private Vector2 letteringRest;
    private float growth;
    private float growthSpeed;
    private float lit;

    /// <summary>The face's sprite for each <see cref="ControlState"/>; none leaves the object's image alone.</summary>
    public Sprite[] Faces { get; init; } = [];

    public Label? Lettering { get; set; }

    public StateColors LetteringColors { get; init; } =
        new(Palette.Text, Palette.Highlight, Palette.Saffron, Palette.TextDisabled);

    /// <summary>The share by which it swells when highlighted; 0 leaves the scale to others.</summary>
    public float Swell { get; set; } = 0.05f;

    protected override bool IsBackdrop => true;

    protected override void OnCreated()
    {
        control = Require<Selectable>();
        letteringRest = Lettering?.UiRect.Offset ?? default;
        control.StateChanged += Show;
        Show(control.State);
    }

    protected override void OnDisabled()
    {
        lit = growthSpeed = 0;
        Grow(0);
    }

    protected override void OnLateFrame()
    {
        var step = Math.Min(Time.RealDelta, LongestStep);
        var isLit = control.State is ControlState.Highlighted or ControlState.Pressed;
        lit = Maths.MoveTowards(lit, isLit ? 1 : 0, GlowRate * step);

        var gap = (control.State == ControlState.Highlighted ? 1 : 0) - growth;
        if (Math.Abs(gap) + Math.Abs(growthSpeed) < 0.001f)
            return;

        growthSpeed += (gap * Stiffness - growthSpeed * Damping) * step;
        Grow(growth + growthSpeed * step);
    }

    protected override void Paint(Painter painter)
    {
        if (lit <= 0)
            return;

        var strength = lit * (0.45f + 0.08f * MathF.Sin(Time.RealNow * PulseRate));
        var area = Rect.Around(Area.Centre, Area.Size * 1.15f).Grown(GlowReach);
        painter.Picture(glow, area, Engine.Paint.Additive(Palette.Saffron.WithAlpha(strength)));
    }

    private void Grow(float amount)
    {
        growth = amount;
        if (Swell != 0)
            Entity.LocalScale = Vector2.CopySign(new Vector2(1 + Swell * growth), Entity.LocalScale);
    }

    private void Show(ControlState state)
    {
        if (Faces.Length > 0)
            Get<Image>()?.Sprite = Faces[(int)state];
        if (Lettering == null)
            return;

        Lettering.Color = LetteringColors[state];
        Lettering.UiRect.Offset = letteringRest - new Vector2(0, state == ControlState.Pressed ? PressedDrop : 0);
    }
}
