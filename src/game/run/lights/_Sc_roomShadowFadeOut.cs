namespace Korvan.Game;

/// <summary>Its children darken a room until the player first enters.</summary>
public sealed class _Sc_roomShadowFadeOut : Component
{
    private const int ShadowOrder = 100;

    public float alphaValue;
    public float alphaTime = 0.15f;

    public void startFadeOut()
    {
        foreach (var shadow in Entity.GetAllInChildren<SpriteRenderer>())
            Tweens.Float(
                shadow,
                shadow.Color.A,
                alphaValue,
                alphaTime,
                alpha => shadow.Color = shadow.Color.WithAlpha(alpha)
            );
    }

    protected override void OnCreated()
    {
        foreach (var shadow in Entity.GetAllInChildren<SpriteRenderer>())
            shadow.SortingOrder = ShadowOrder;
    }
}
