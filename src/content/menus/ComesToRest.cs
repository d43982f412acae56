namespace Korvan.Content;

/// <summary>Follows a rolling column at a distance, up to the height at which it stays.</summary>
public sealed class ComesToRest(UiRect roll, float distance, float rest) : UiComponent
{
    protected override void OnLateFrame() =>
        UiRect.Offset = roll.Offset with { Y = Math.Min(roll.Offset.Y + distance, rest) };
}
