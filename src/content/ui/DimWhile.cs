namespace Korvan.Content;

/// <summary>Dims a part of a menu while it has nothing to do with what the player is looking at.</summary>
public sealed class DimWhile(UiGroup group, Func<bool> condition) : Component
{
    private const float Dimmed = 0.2f;
    private const float Rate = 6;

    protected override void OnLateFrame() =>
        group.Alpha = Maths.MoveTowards(group.Alpha, condition() ? Dimmed : 1, Rate * Time.RealDelta);
}
