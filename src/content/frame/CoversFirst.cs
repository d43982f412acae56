namespace Korvan.Content;

/// <summary>
/// Divides the fade of the loading screen: darkness closes over the game before the screen's own picture lights up, and
/// opens again after it has gone, so that the two are never seen through each other.
/// </summary>
public sealed class CoversFirst : Component
{
    /// <summary>The share of the fade after which the game is hidden.</summary>
    private const float Covered = 0.35f;

    /// <summary>The group that the rules fade. It holds only what keeps the pointer off.</summary>
    public required UiGroup Fade { get; init; }

    public required UiGroup Screen { get; init; }

    public required UiGroup Cover { get; init; }

    public required UiGroup Contents { get; init; }

    protected override void OnLateFrame()
    {
        Screen.Alpha = Fade.Alpha > 0 ? 1 : 0;
        Cover.Alpha = Fade.Alpha / Covered;
        Contents.Alpha = Maths.InverseLerp(Covered, 1, Fade.Alpha);
    }
}
