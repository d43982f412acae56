/*
 * Moves the damage cursor through its two timed phases, hold and fade. Strike begins the hold,
 * HoldCursor hands over to FadeCursor, and HideCursor ends both; the two flags tell Advance which
 * phase is running.
 */
namespace Korvan.Game;

public sealed partial class HealthGauge
{
    /// <summary>Jumps to the edge of the fill at each hit, stays for a moment and fades.</summary>
    public UiGroup? damageCursor;
    public float totalTimeDamageSign = 1;
    public float speedDamageSign = 1;
    public float totalTimeAlphaCursor = 1;
    public float speedAlphaCursor = 1;
    public Curve alphaCurveCursor = Curve.Linear((0, 1), (1, 0));
    public Vector2 punchScale;
    public float duration = 0.5f;
    public int vibrato = 10;
    public float elasticity = 1;

    private bool canRundamageSign;
    private bool canFadeCursor;
    private float currentTimeDamageSign;
    private float currentTimeAlphaCursor;
    private Tween? punch;

    private void HideCursor()
    {
        canRundamageSign = canFadeCursor = false;
        damageCursor?.Alpha = 0;
    }

    private void Strike(UiGroup cursor)
    {
        var rect = cursor.Entity.UiRect;
        // Push has already stored the new share: 0.4 of a bar 200 wide puts the cursor at 80.
        rect.Offset = rect.Offset with { X = share * healthGauge.UiRect.Width };
        // Restarting the running punch keeps a quick second hit from adding another tween on the
        // same scale.
        if (punch is { IsRunning: true })
            punch.Restart();
        else
            punch = cursor.Entity.PunchScale(punchScale, duration, vibrato, elasticity);
        // On a full bar the cursor is moved and punched but not brought into view.
        if (share >= 1)
            return;
        cursor.Alpha = 1;
        currentTimeDamageSign = currentTimeAlphaCursor = 0;
        (canRundamageSign, canFadeCursor) = (true, false);
    }

    private void HoldCursor()
    {
        if (RunsOut(ref currentTimeDamageSign, speedDamageSign, totalTimeDamageSign))
            (canRundamageSign, canFadeCursor) = (false, true);
    }

    private void FadeCursor()
    {
        // RunsOut sets the clock back to 0 at the end, where the default curve gives full alpha,
        // so the cursor is hidden without another look at the curve.
        if (RunsOut(ref currentTimeAlphaCursor, speedAlphaCursor, totalTimeAlphaCursor))
            HideCursor();
        else
            damageCursor!.Alpha = alphaCurveCursor.Evaluate(currentTimeAlphaCursor);
    }
}
