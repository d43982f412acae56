namespace Korvan.Content;

/// <summary>Turns a north gate's frame see-through while it hides the hero in the passage behind it.</summary>
public sealed class Lintel(SpriteRenderer frame) : Component
{
    private const float HidingAlpha = 0.45f;
    private const float FadeSpeed = 5;

    /// <summary>From the threshold.</summary>
    private static readonly Rect Behind = new(-Doorway.Width / 2, 5, Doorway.Width, 13);

    protected override void OnFrame()
    {
        bool hides = Sc_Cerveau.Exists && Behind.Contains(Sc_Cerveau.instance.Position - Position);
        float alpha = Maths.MoveTowards(frame.Color.A, hides ? HidingAlpha : 1, FadeSpeed * Time.Delta);
        frame.Color = frame.Color.WithAlpha(alpha);
    }
}
