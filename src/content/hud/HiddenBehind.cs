namespace Korvan.Content;

/// <summary>Hides a picture while it would cross the words of a text, where a thin one would pass for a letter.</summary>
public sealed class HiddenBehind(Image picture, Label text) : UiComponent
{
    protected override void OnLateFrame() => picture.Enabled = !ShyOfShots.WordsOf(text).Overlaps(UiRect.Bounds);
}
