namespace Korvan.Content;

/// <summary>Shows who is coming: an enemy's own figure, in rose, rising from its sigil until the enemy is there.</summary>
public sealed class ArrivalGhost(Rig figure, _Sc_deathType death) : Renderer
{
    private const float FirstSize = 0.65f;
    private const float Opacity = 0.9f;
    private const float FadeInSeconds = 0.15f;

    /// <summary>It waits this long for a figure that is a few frames late.</summary>
    private const float GraceSeconds = 0.3f;

    private static readonly Color Tint = new(1.4f, 0.95f, 1.35f, 1);
    private static readonly Color Wash = FxColor.Hostile.WithAlpha(0.33f);

    private float seconds;
    private float age;

    public override Rect Bounds => figure.Renderer.Bounds;

    public void Rise(float secondsToAppear) => (seconds, age, Enabled) = (secondsToAppear, 0, true);

    public override void Draw(DrawList list)
    {
        var size = Vector2.Lerp(new(FirstSize, 0), Vector2.One, Ease.Out.Between(-seconds / 2, seconds, age));
        figure.Draw(
            list,
            Matrix3x2.CreateScale(size, figure.Offset) * figure.Entity.WorldMatrix,
            Tint.WithAlpha(Opacity * Ease.Out.Between(0, FadeInSeconds, age)),
            flash: Wash
        );
    }

    protected override void OnLateFrame()
    {
        age += Time.Delta;
        if (figure.Renderer.IsRunning || death.alreadyDead || age > seconds + GraceSeconds)
            Enabled = false;
    }
}
