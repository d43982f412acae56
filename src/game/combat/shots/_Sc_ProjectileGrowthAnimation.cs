namespace Korvan.Game;

/// <summary>Grows a shot from nothing to its size along a curve.</summary>
public sealed class _Sc_ProjectileGrowthAnimation : Component
{
    public Curve growthCurve = null!;
    public float maxTime = 1;

    /// <summary>Curve time for each second.</summary>
    public float speed = 1;

    private Vector2 originalSize;
    private float currentTime;

    public void manualStart(Vector2 size)
    {
        (originalSize, currentTime) = (size, 0);
        Entity.LocalScale = Vector2.Zero;
        Enabled = true;
    }

    protected override void OnCreated() => Enabled = false;

    protected override void OnDeactivated() => Enabled = false;

    protected override void OnFrame()
    {
        Enabled = currentTime < maxTime;
        if (!Enabled)
            return;
        currentTime += speed * Time.Delta;
        Entity.LocalScale = originalSize * growthCurve.Evaluate(currentTime);
    }
}
