namespace Korvan.Game;

/// <summary>The distortion of a burst, which grows in waves over a circle that shows which passive shaped it.</summary>
public sealed class _Sc_burstEffect : PlayerPart
{
    public Entity renderObject = null!;

    /// <summary>Its children are the circles, in the order of <see cref="Circle"/>.</summary>
    public Entity maskObject = null!;
    public Curve sizeCurve = null!;

    /// <summary>The length of a wave, in the curve's time.</summary>
    public float totalTime;
    public float speed = 1;
    public int waveNumber = 1;
    public float maskEffectBonus = 1;

    private Vector2 originalScaleObject;
    private Vector2 originalScaleMask;
    private Sequence waves;

    /// <summary>The children of the mask.</summary>
    public enum Circle
    {
        Common,
        Stun,
        Poison,
        Violent,
    }

    public void LaunchDistortionEffect(float time)
    {
        var shown = Hub._sc_switchAoe switch
        {
            { IsViolent: true } => Circle.Violent,
            { IsPoisonous: true } => Circle.Poison,
            { IsStunning: true } => Circle.Stun,
            _ => Circle.Common,
        };
        foreach (var circle in maskObject.Children)
            circle.Active = circle.SiblingIndex == (int)shown;
        RunAfter(time, Restart);
    }

    protected override void OnStart()
    {
        originalScaleObject = renderObject.LocalScale;
        originalScaleMask = maskObject.LocalScale;
        Show(false);
    }

    private void Restart()
    {
        waves.Stop();
        waves = Run(Waves());
    }

    private IEnumerator<Wait> Waves()
    {
        Show(true);
        for (var currentWave = 0; currentWave < waveNumber; currentWave++)
        for (var currenttime = 0f; currenttime < totalTime; currenttime += speed * Time.Delta)
        {
            var curveValue = sizeCurve.Evaluate(currenttime);
            maskObject.LocalScale = originalScaleMask * curveValue * maskEffectBonus;
            renderObject.LocalScale = originalScaleObject * curveValue;
            yield return Wait.Frame;
        }
        Show(false);
    }

    private void Show(bool shown)
    {
        renderObject.Active = maskObject.Active = shown;
        renderObject.LocalScale = originalScaleObject;
        maskObject.LocalScale = originalScaleMask;
    }
}
