namespace Korvan.Game;

/// <summary>The screen's border: it flashes on a hit, pulses at death's door and comes fully on at death.</summary>
public sealed class _Sc_DamageBorderScreen : Singleton<_Sc_DamageBorderScreen>
{
    private const float CurveSpeed = 2;
    private const float DeathStrength = 150;

    public Image borderScreen = null!;
    public float feedBackDuration;
    public Curve feedbackAlphaCurve = null!;
    public Curve closeDeathFeedbackAlphaCurve = null!;
    public Color shieldColor;
    public Color healthColor;

    private bool inFeedback;
    private bool closeDeath;

    private float timeInFeedback;
    private Color imageColorStart;

    public void damageFeedBack(bool lostShield)
    {
        borderScreen.Color = (lostShield ? shieldColor : healthColor).WithAlpha(0);
        inFeedback = true;
        RunAfter(feedBackDuration, EndFlash);
    }

    public void closeDeathFeedback() => closeDeath = true;

    public void stopCloseDeath()
    {
        closeDeath = false;
        Rest();
    }

    public void deathFeedBack() => borderScreen.CrossFadeAlpha(DeathStrength, 0);

    public void resetUi()
    {
        inFeedback = false;
        stopCloseDeath();
    }

    protected override void OnInstanceCreated()
    {
        borderScreen.Enabled = true;
        imageColorStart = borderScreen.Color.WithAlpha(0);
        Rest();
    }

    protected override void OnFrame()
    {
        if (!inFeedback && !closeDeath)
            return;
        timeInFeedback += CurveSpeed * Time.Delta;
        borderScreen.Alpha = (inFeedback ? feedbackAlphaCurve : closeDeathFeedbackAlphaCurve).Evaluate(timeInFeedback);
    }

    private void EndFlash()
    {
        inFeedback = false;
        Rest();
    }

    private void Rest()
    {
        timeInFeedback = 0;
        borderScreen.Color = imageColorStart;
        borderScreen.CrossFadeAlpha(1, 0);
    }
}
