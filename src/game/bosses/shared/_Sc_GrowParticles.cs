namespace Korvan.Game;

/// <summary>Grows the parts of an effect from nothing along a curve.</summary>
public sealed class _Sc_GrowParticles : Component
{
    public float speed;
    public float maxTime;
    public Curve growthCurve = null!;
    public List<particle> particleTable = [];

    private float currentTime;
    private bool canRun;

    public void ManualStart()
    {
        Resize(0);
        canRun = true;
    }

    protected override void OnCreated()
    {
        foreach (var part in particleTable)
            part.originalSize = part.particleTransform.LocalScale;
        canRun = true;
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        currentTime += speed * Time.Delta;
        Resize(growthCurve.Evaluate(currentTime));
        if (currentTime >= maxTime)
            (canRun, currentTime) = (false, 0);
    }

    private void Resize(float factor)
    {
        foreach (var part in particleTable)
            part.particleTransform.LocalScale = part.originalSize * factor;
    }

    /// <summary>One part that grows.</summary>
    public sealed record particle(Entity particleTransform)
    {
        public Vector2 originalSize;
    }
}
