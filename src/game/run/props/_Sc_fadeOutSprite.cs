namespace Korvan.Game;

/// <summary>After a delay, eases its picture's alpha towards a value by a share of the way each frame.</summary>
public sealed class _Sc_fadeOutSprite : Component
{
    public float desiredAlphaValue;
    public float alphaSpeed;
    public float delayBeforeAlpha;

    private bool canFadeOut;

    protected override void OnStart() => RunAfter(delayBeforeAlpha, () => canFadeOut = true);

    protected override void OnFrame()
    {
        if (canFadeOut && Get<SpriteRenderer>() is { } sprite)
            sprite.Color = sprite.Color.WithAlpha(
                Maths.Lerp(sprite.Color.A, desiredAlphaValue, Maths.Clamp01(alphaSpeed))
            );
    }
}
