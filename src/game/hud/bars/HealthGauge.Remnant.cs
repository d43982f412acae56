/*
 * Runs the remnant, the part of the bar that still shows lost health after a hit. startRemnance
 * begins a pause, HoldRemnant ends it, and Drain lowers the remnant to the real share; a fade can
 * run beside these and may start the drain too. The flags set here choose the steps that Advance
 * runs.
 */
namespace Korvan.Game;

public sealed partial class HealthGauge
{
    private const float DrainSeconds = 0.2f;

    public required Image healthGaugeRemnant;

    /// <summary>Whether the remnant of one hit is kept through the next.</summary>
    public bool stackRemnance;
    public float totalTimeRemnant = 1;

    /// <summary>The rate of the remnant's pause and of its fade.</summary>
    public float speedAlpha = 1;

    /// <summary>Set to fade the remnant's group along <see cref="alphaCurve"/>, once. A hit ends the fade.</summary>
    public bool canFadeRemnant;
    public UiGroup? remnantCanvasGroup;
    public Curve alphaCurve = Curve.Linear((0, 1), (1, 0));
    public float totalTimeAlpha = 1;

    private bool canRun;
    private bool canUnfillRemnant;
    private bool canSetCurrentFill = true;
    private float currentTimeRemnant;
    private float currentTimeAlpha;
    private float currentFilltarget;
    private float speedUnfill;

    /// <summary>
    /// Called before a new hit, this keeps the old drain from running on through the new pause. The
    /// drain's position is kept for the next one.
    /// </summary>
    public void StopDrain() => canUnfillRemnant = false;

    private void ResetRemnant()
    {
        canRun = canUnfillRemnant = false;
        canSetCurrentFill = true;
        healthGaugeRemnant.Fill = 1;
    }

    private void startRemnance(bool hasRemnance)
    {
        if (!hasRemnance)
        {
            // A pause or drain under way keeps control of the remnant; otherwise it follows the
            // fill directly.
            if (!canRun && !canUnfillRemnant)
                healthGaugeRemnant.Fill = share;
            return;
        }

        // Hits that land before the drain is finished keep its first starting point: from 1 to 0.8
        // and then to 0.5, the target stays 1.
        if (canSetCurrentFill)
            currentFilltarget = previousShare;
        canSetCurrentFill = canFadeRemnant = false;
        // The drain takes the same time whatever the loss: from 0.9 to 0.5 it runs at 2 a second.
        speedUnfill = (currentFilltarget - share) / DrainSeconds;
        if (!stackRemnance)
            healthGaugeRemnant.Fill = previousShare;
        remnantCanvasGroup?.Alpha = 1;
        currentTimeRemnant = currentTimeAlpha = 0;
        canRun = true;
    }

    private void HoldRemnant()
    {
        if (RunsOut(ref currentTimeRemnant, speedAlpha, totalTimeRemnant))
            (canRun, canUnfillRemnant) = (false, true);
    }

    private void FadeRemnant(bool thenDrains)
    {
        canFadeRemnant = !RunsOut(ref currentTimeAlpha, speedAlpha, totalTimeAlpha);
        // The clock is back at 0 once the fade is over, so the last step reads the curve at its
        // full time instead.
        remnantCanvasGroup?.Alpha = alphaCurve.Evaluate(canFadeRemnant ? currentTimeAlpha : totalTimeAlpha);
        if (canFadeRemnant)
            return;
        healthGaugeRemnant.Fill = stackRemnance ? share : previousShare;
        canUnfillRemnant |= thenDrains;
    }

    private void Drain()
    {
        // After healing the target may lie below the share, which gives no positive speed, and the
        // remnant jumps to the share. Otherwise Max stops it from overshooting.
        currentFilltarget = speedUnfill > 0 ? Math.Max(currentFilltarget - speedUnfill * Time.Delta, share) : share;
        healthGaugeRemnant.Fill = currentFilltarget;
        if (currentFilltarget <= share)
            (canUnfillRemnant, canSetCurrentFill) = (false, true);
    }
}
