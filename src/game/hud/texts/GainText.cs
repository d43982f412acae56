namespace Korvan.Game;

/// <summary>A pooled text that pops up for a gain. Its life is counted in frames at the full rate, a tenth at each.</summary>
public abstract class GainText : Component
{
    private const float LifePerFrame = 0.1f;

    public float lifetime;

    private float lifeLeft;
    private Vector2? baseScale;

    protected void Begin()
    {
        baseScale ??= Entity.LocalScale;
        Entity.LocalScale = baseScale.Value;
        lifeLeft = lifetime;
    }

    protected override void OnEnabled() => lifeLeft = lifetime;

    protected override void OnFrame()
    {
        lifeLeft -= LifePerFrame * App.FullFrames;
        if (lifeLeft > 0)
            return;
        Tweens.Kill(Entity);
        Entity.SetParent(null);
        Entity.Active = false;
    }
}
