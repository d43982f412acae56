namespace Korvan.Game;

/// <summary>Scales a set of objects along a curve. It runs once by itself, and again when asked.</summary>
public sealed class _Sc_GrowMesh : Component
{
    public float speed;
    public float maxTime;
    public Curve growthCurve = Curve.Constant(1);
    public List<(Entity particleTransform, Vector2 originalSize)> targetTable = [];

    /// <summary>The table's sizes count, instead of the scales that the objects have.</summary>
    public bool useSetSizes = true;

    private bool canRun;
    private float currentTime;

    public void ManualStart() => canRun = true;

    protected override void OnCreated()
    {
        if (!useSetSizes)
            targetTable = targetTable.ConvertAll(target =>
                (target.particleTransform, target.particleTransform.LocalScale)
            );
        canRun = true;
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        if (currentTime >= maxTime)
        {
            (canRun, currentTime) = (false, 0);
            return;
        }
        currentTime += speed * Time.Delta;
        foreach (var (target, size) in targetTable)
            target.LocalScale = size * growthCurve.Evaluate(currentTime);
    }
}
