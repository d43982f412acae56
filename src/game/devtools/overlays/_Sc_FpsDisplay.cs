namespace Korvan.Game;

/// <summary>Counts the frames of each period, and writes the rate in a corner of the screen.</summary>
public sealed class _Sc_FpsDisplay : Component
{
    /// <summary>Seconds for each measurement.</summary>
    public float frequency = 1;

    protected override void OnStart() => Run(Measure(DebugOverlay.AddLabel(Entity, Anchor.TopRight)));

    private IEnumerator<Wait> Measure(Label fps)
    {
        while (true)
        {
            var (frame, time) = (Time.Frame, Time.RealNow);
            yield return Wait.Seconds(frequency);
            fps.Text = string.Format("FPS: {0}", (Time.Frame - frame) / (Time.RealNow - time));
        }
    }
}
