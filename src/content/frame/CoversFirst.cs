namespace Korvan.Content;

/// <summary>
/// Divides the fade of a screen that takes over from the game: darkness closes over the game before the screen's own picture
/// lights up, and opens again after it has gone, so that the two are never seen through each other.
/// </summary>
public sealed class CoversFirst : Component
{
    /// <summary>The share of the fade after which the game is hidden.</summary>
    private const float Covered = 0.3f;

    /// <summary>The share of the fade after which the picture has all its light, so that it is seen and not only guessed at.</summary>
    private const float Lit = 0.6f;

    private UiGroup screen = null!;
    private UiGroup cover = null!;

    /// <summary>The group for the rules to fade. It holds only what keeps the pointer off.</summary>
    public UiGroup Fade { get; private set; } = null!;

    /// <summary>What the screen shows belongs under this.</summary>
    public UiGroup Contents { get; private set; } = null!;

    public static CoversFirst AddTo(Entity root)
    {
        var (screen, fade) = (root.Add(new UiGroup { Alpha = 0 }), root.AddGroup("Fade"));
        fade.Show(false);
        fade.Entity.AddDimmer(0);
        var (cover, contents) = (root.AddGroup("Cover"), root.AddGroup("Contents"));
        cover.BlocksPointer = contents.BlocksPointer = false;
        cover.Entity.AddDimmer(1);
        return root.Add(
            new CoversFirst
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
        screen.Alpha = Fade.Alpha > 0 ? 1 : 0;
        cover.Alpha = Fade.Alpha / Covered;
        Contents.Alpha = Maths.InverseLerp(Covered, Lit, Fade.Alpha);
    }
}
