namespace Korvan.Content;

/// <summary>Hides a picture while it would cross the words of a text, where a thin one would pass for a letter.</summary>
public sealed class HiddenBehind(Image picture, Label text) : UiComponent
{
    /// <summary>The box of the words themselves, in a text that starts at its left edge.</summary>
    private Rect Words
    {
        get
        {
            var room = text.UiRect.Bounds;
            return new(room.Min.X, room.Min.Y, text.TextSize.X * room.Width / text.UiRect.Size.X, room.Height);
        }
    }

    protected override void OnLateFrame() => picture.Enabled = !Words.Overlaps(UiRect.Bounds);
}
