namespace Korvan.Content;

/// <summary>
/// Divides the fade of a screen that takes over from the game: darkness closes over the game before the screen's own picture
/// lights up, and opens again after it has gone, so that the two are never seen through each other.
/// </summary>
/// <param name="openingSeconds">The least that it takes to open, however suddenly it is shown.</param>
public sealed class CoversFirst(float openingSeconds) : Component
{
    /// <summary>The share of the fade after which the game is hidden.</summary>
    private const float Covered = 0.3f;

    /// <summary>The share of the fade after which the picture has all its light, so that it is seen and not only guessed at.</summary>
    private const float Lit = 0.6f;

    private float shown;
    private UiGroup screen = null!;
    private UiGroup cover = null!;

    /// <summary>The group for the rules to fade. It holds only what keeps the pointer off.</summary>
    public UiGroup Fade { get; private set; } = null!;

    /// <summary>What the screen shows belongs under this.</summary>
    public UiGroup Contents { get; private set; } = null!;

    public static CoversFirst AddTo(Entity root, float openingSeconds = 0)
    {
        var (screen, fade) = (root.Add(new UiGroup { Alpha = 0 }), root.AddGroup("Fade"));
        fade.Show(false);
        fade.Entity.AddDimmer(0);
        var (cover, contents) = (root.AddGroup("Cover"), root.AddGroup("Contents"));
        cover.BlocksPointer = contents.BlocksPointer = false;
        cover.Entity.AddDimmer(1);
        return root.Add(
            new CoversFirst(openingSeconds)
            {
                screen = screen,
                cover = cover,
                Fade = fade,
                Contents = contents,
            }
        );
    }

    protected override void OnLateFrame()
    {
        shown = MathF.Min(Fade.Alpha, openingSeconds > 0 ? shown + Time.RealDelta / openingSeconds : 1);
        screen.Alpha = shown > 0 ? 1 : 0;
        cover.Alpha = shown / Covered;
        Contents.Alpha = Maths.InverseLerp(Covered, Lit, shown);
    }
}
