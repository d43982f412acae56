/*
 * Puts its sprites at a fixed sorting order on creation, then fades them when startFadeOut is
 * called.
 */
namespace Korvan.Game;

/// <summary>Its children darken a room until the player first enters.</summary>
public sealed class _Sc_roomShadowFadeOut : Component
{
    private const int ShadowOrder = 100;

    public float alphaValue;
    public float alphaTime = 0.15f;

    private List<SpriteRenderer> shadowsList => Entity.GetAllInChildren<SpriteRenderer>();

    public void startFadeOut()
    {
        // Each sprite starts from its own present alpha, so unequal shadows still reach alphaValue
        // together after alphaTime.
        foreach (var shadow in shadowsList)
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
        foreach (var shadow in shadowsList)
            shadow.SortingOrder = ShadowOrder;
    }
}
