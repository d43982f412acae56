namespace Korvan.Content;

/// <summary>Shrinks a widget for as long as a fight lasts, but under the fingers of a player on touch.</summary>
public sealed class SmallInFight : Component
{
    private const float Scale = 0.72f;
    private const float Seconds = 0.25f;

    private float size = 1;

    protected override void OnLateFrame()
    {
        bool isSmall = Combat.IsOn && !DisplayInput.instance.IsTouch;
        size = Maths.MoveTowards(size, isSmall ? 0 : 1, Time.RealDelta / Seconds);
        Entity.LocalScale = new(Maths.Lerp(Scale, 1, Maths.SmoothStep(size)));
    }
}
