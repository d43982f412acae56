namespace Korvan.Game;

/// <summary>An object whose size runs forward along a curve when it opens, and backward when it closes.</summary>
public abstract class Growing : Component
{
    public float totalGrowTime = 1;
    public float growSpeed = 1;
    public Curve sizeCurve = Curve.Linear((0, 0), (1, 1));

    public float currentGrowTime;

    protected bool canGrow;
    protected bool canShrink;

    /// <summary>How much faster it shrinks than it grows.</summary>
    protected virtual float ShrinkHaste => 1;

    protected abstract void Resize(float factor);

    protected override void OnFrame()
    {
        canGrow &= currentGrowTime < totalGrowTime;
        if (canGrow)
            Advance(growSpeed);
        canShrink &= currentGrowTime > 0;
        if (canShrink)
            Advance(-growSpeed * ShrinkHaste);
    }

    private void Advance(float rate)
    {
        currentGrowTime += rate * Time.Delta;
        Resize(sizeCurve.Evaluate(currentGrowTime));
    }
}
