namespace Korvan.Content;

/// <summary>Shrinks a widget for as long as a fight lasts.</summary>
public sealed class SmallInFight : Component
{
    private const float Scale = 0.72f;

    protected override void OnLateFrame() => Entity.LocalScale = new(CardInFight.IsOn ? Scale : 1);
}
