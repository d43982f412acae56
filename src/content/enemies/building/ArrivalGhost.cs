namespace Korvan.Content;

/// <summary>Shows who is coming: an enemy's own figure, which springs from its sigil in rose and takes on its colours.</summary>
public sealed class ArrivalGhost(Rig figure, _Sc_deathType death) : Renderer
{
    private const float FirstSize = 0.65f;
    private const float FadeInSeconds = 0.08f;
    private const float RiseSeconds = 0.2f;

    private const float FirstWash = 0.4f;

    /// <summary>A blush stays, since it cannot be hit yet.</summary>
    private const float LastWash = 0.06f;

    /// <summary>It waits this long for a figure that is a few frames late.</summary>
    private const float GraceSeconds = 0.3f;

    private float seconds;
    private float age;

    public override Rect Bounds => figure.Renderer.Bounds;

    public void Rise(float secondsToAppear) => (seconds, age, Enabled) = (secondsToAppear, 0, true);

    public override void Draw(DrawList list)
    {
        float risen = Ease.Out.Between(0, RiseSeconds, age);
        var size = new Vector2(Maths.Lerp(FirstSize, 1, risen));
        figure.Draw(
            list,
            Matrix3x2.CreateScale(size, figure.Offset) * figure.Entity.WorldMatrix,
            Color.White.WithAlpha(Ease.Out.Between(0, FadeInSeconds, age)),
            flash: FxColor.Hostile.WithAlpha(Maths.Lerp(FirstWash, LastWash, risen))
        );
    }

    protected override void OnLateFrame()
    {
        age += Time.Delta;
        if (figure.Renderer.IsRunning || death.alreadyDead || age > seconds + GraceSeconds)
            Enabled = false;
    }
}
