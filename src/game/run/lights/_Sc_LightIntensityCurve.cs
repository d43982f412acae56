namespace Korvan.Game;

/// <summary>Plays the intensity of the light on its object along a curve.</summary>
public sealed class _Sc_LightIntensityCurve : Component
{
    public bool activateOnAwake;

    /// <summary>The curve time at which it stops.</summary>
    public float totalTime;

    /// <summary>Curve time for each second.</summary>
    public float speed = 1;
    public Curve intensityCurve = null!;

    /// <summary>Multiply the intensity at each frame instead of setting it.</summary>
    public bool multiply;
    public bool loop;

    /// <summary>Keep <see cref="skeleton"/> enabled while playing.</summary>
    public bool linkedToAnimation;
    public Component? skeleton;

    /// <summary>Whether it is playing.</summary>
    private bool activateLights;
    private float currentTime;
    private Light? lightToUse;

    public void launchIntensityAnimation() => (currentTime, activateLights) = (0, true);

    protected override void OnStart()
    {
        lightToUse = Get<Light>();
        if (activateOnAwake && lightToUse != null)
            launchIntensityAnimation();
    }

    protected override void OnFrame()
    {
        if (!activateLights || lightToUse == null)
            return;
        if (currentTime >= totalTime)
        {
            (currentTime, activateLights) = (0, loop);
            return;
        }
        if (linkedToAnimation && skeleton != null)
            skeleton.Enabled = true;
        currentTime += speed * Time.Delta;
        lightToUse.Intensity = intensityCurve.Evaluate(currentTime) * (multiply ? lightToUse.Intensity : 1);
    }
}
