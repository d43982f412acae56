/*
 * Entering or leaving the trigger picks a curve, and the frame hook writes that curve's value into
 * the sprite's alpha until a delayed callback clears the curve.
 */
namespace Korvan.Game;

/// <summary>Fades a wall's sprite while someone stands behind it.</summary>
public sealed class _Sc_RenderWallInvisible : Component
{
    private const float CurveSpeed = 2;

    public SpriteRenderer objectsprite = null!;
    public float feedBackDuration;
    public Curve feedbackAlphaCurve = null!;
    public Curve alphaCurveEndGame = null!;

    /// <summary>Leaves it solid before enemies.</summary>
    public bool onlyForPlayer;

    private Curve? playing;
    private float timeInFeedback;

    protected override void OnTriggerEnter(Collider other) => Play(other, feedbackAlphaCurve);

    protected override void OnTriggerExit(Collider other) => Play(other, alphaCurveEndGame);

    protected override void OnFrame()
    {
        if (playing == null)
            return;
        // Curve time runs at twice the clock, so a feedBackDuration of 0.5 seconds reads the curve
        // from 0 to about 1.
        timeInFeedback += CurveSpeed * Time.Delta;
        objectsprite.Color = objectsprite.Color.WithAlpha(playing.Evaluate(timeInFeedback));
    }

    private void Play(Collider other, Curve curve)
    {
        // The player passes whatever the setting; an enemy passes only while onlyForPlayer is
        // false.
        if (other.Entity.Tag != Tags.Player && (onlyForPlayer || other.Entity.Tag != Tags.Enemy))
            return;
        playing = curve;
        RunAfter(feedBackDuration, () => (playing, timeInFeedback) = (null, 0));
    }
}
