namespace Korvan.Content;

/// <summary>Takes a text of the HUD away while an enemy's shot flies over it, since half a word is none.</summary>
public sealed class ShyOfShots(Label text, UiGroup group) : UiComponent
{
    private const float FadeSpeed = 12;

    /// <summary>It stays away for as long as this, so that a volley does not make it flicker.</summary>
    private const float ReturnSeconds = 0.4f;

    private float hidAt = float.NegativeInfinity;

    protected override void OnLateFrame()
    {
        if (Camera.Main is { } camera && WordsOf(text).InWorld(camera).CoversShot())
            hidAt = Time.RealNow;
        float wanted = Time.RealNow - hidAt < ReturnSeconds ? 0 : 1;
        group.Alpha = Maths.MoveTowards(group.Alpha, wanted, FadeSpeed * Time.RealDelta);
    }

    /// <summary>The box of the words themselves, in a text that starts at its left edge.</summary>
    public static Rect WordsOf(Label text)
    {
        var room = text.UiRect.Bounds;
        return new(room.Min.X, room.Min.Y, text.TextSize.X * room.Width / text.UiRect.Size.X, room.Height);
    }
}
