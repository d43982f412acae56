namespace Korvan.Engine;

/// <summary>Effects on the main camera's whole picture. The newest one that is running counts; overlays are spared.</summary>
public sealed class PostEffects : Component
{
    public const float SharpFocus = 1.5f;
    public const float BlurredFocus = 0.5f;

    /// <summary>Colour fringes towards the edges, 0 to 1.</summary>
    public PostEffect Aberration { get; } = new();

    /// <summary>Film grain, 0 to 1.</summary>
    public PostEffect Grain { get; } = new();

    /// <summary>Smears the picture along the camera's movement, 0 to 1.</summary>
    public PostEffect MotionBlur { get; } = new();

    /// <summary>From -1, pinched, to 1, bulging.</summary>
    public PostEffect LensDistortion { get; } = new();

    /// <summary>Temperature, from -100, cold, to 100, warm.</summary>
    public PostEffect WhiteBalance { get; } = new();

    /// <summary>Brightness in stops: 1 doubles the light.</summary>
    public PostEffect Exposure { get; } = new();

    /// <summary>Blurs the picture as it falls from <see cref="SharpFocus"/> to <see cref="BlurredFocus"/>.</summary>
    public PostEffect FocusDistance { get; } = new(SharpFocus);

    /// <summary>A halo around the brightest things; 3 is the game's usual look.</summary>
    public PostEffect Bloom { get; } = new() { Value = 3 };

    /// <summary>How much richer the colours are than painted; 0 leaves them be.</summary>
    public PostEffect Saturation { get; } = new() { Value = 0.15f };

    /// <summary>Darkens the corners, 0 to 1.</summary>
    public PostEffect Vignette { get; } = new() { Value = 0.3f };
}
