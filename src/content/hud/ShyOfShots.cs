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
        if (Camera.Main is { } camera && Ink(camera).CoversShot())
            hidAt = Time.RealNow;
        float wanted = Time.RealNow - hidAt < ReturnSeconds ? 0 : 1;
        group.Alpha = Maths.MoveTowards(group.Alpha, wanted, FadeSpeed * Time.RealDelta);
    }

    /// <summary>The box in the world of the words themselves, which start at the left edge.</summary>
    private Rect Ink(Camera camera)
    {
        var room = UiRect.Bounds;
        float width = text.TextSize.X * room.Width / UiRect.Size.X;
        return Rect.Between(camera.ScreenToWorld(room.Min), camera.ScreenToWorld(new(room.Min.X + width, room.Max.Y)));
    }
}
