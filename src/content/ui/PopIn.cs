namespace Korvan.Content;

/// <summary>Swells a menu into place whenever it is activated, and fades it in if it has a group.</summary>
public sealed class PopIn : Component
{
    private const float Seconds = 0.15f;
    private const float StartScale = 0.93f;

    private float progress;

    public UiGroup? Group { get; init; }

    protected override void OnEnabled()
    {
        progress = 0;
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        if (progress >= 1)
            return;

        progress = Math.Min(1, progress + Time.RealDelta / Seconds);
        var eased = 1 - (1 - progress) * (1 - progress);
        Group?.Alpha = eased;
        Entity.LocalScale = new Vector2(float.Lerp(StartScale, 1, eased));
    }
}
