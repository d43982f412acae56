namespace Korvan.Engine;

/// <summary>Hands an eased fraction, 0 to 1, to a delegate.</summary>
internal sealed class ValueTween(object target, float duration, Ease ease, Action<float> write)
    : Tween(target, duration)
{
    private protected override void Show(float progress) => write(ease.At(progress));
}
