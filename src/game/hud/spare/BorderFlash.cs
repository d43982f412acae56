namespace Korvan.Game;

/// <summary>An earlier announcement: the screen's border flashes while a text comes in and goes.</summary>
public abstract class BorderFlash<T> : SingleWidget<T>
    where T : BorderFlash<T>
{
    private const float CurveSpeed = 2;

    public Image screenBorderImage = null!;
    public Curve feedbackAlphaCurve = null!;
    public float feedBackDuration = 1;

    private bool inFeedback;
    private float timeInFeedback;

    public void borderScreenFeedback()
    {
        inFeedback = true;
        RunAfter(feedBackDuration, EndFlash);
    }

    protected void Announce()
    {
        borderScreenFeedback();
        myAnimator.SetTrigger("Start");
    }

    protected override void OnFrame()
    {
        if (inFeedback)
            screenBorderImage.Alpha = feedbackAlphaCurve.Evaluate(timeInFeedback += CurveSpeed * Time.Delta);
    }

    private void EndFlash()
    {
        inFeedback = false;
        screenBorderImage.Alpha = timeInFeedback = 0;
        myAnimator.SetTrigger("Close");
    }
}
