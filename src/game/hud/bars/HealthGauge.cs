namespace Korvan.Game;

/// <summary>What enemy and boss bars share: the fill, a remnant that lags behind it, a cursor at its edge, and the afflictions.</summary>
public sealed class HealthGauge
{
    private const float DrainSeconds = 0.2f;

    public required Image healthGauge;
    public required Image healthGaugeRemnant;
    public UiGroup? damageCursor;

    /// <summary>One mark for each stack that can be shown.</summary>
    public List<Entity> poisonStackObject = [];
    public required Entity necrososisParent;
    public required Image impiousFill;

    /// <summary>Whether the remnant of one hit is kept through the next.</summary>
    public bool stackRemnance;
    public float totalTimeRemnant = 1;
    public float totalTimeDamageSign = 1;
    public float totalTimeAlphaCursor = 1;
    public Curve alphaCurveCursor = Curve.Linear((0, 1), (1, 0));
    public Vector2 punchScale;
    public float duration = 0.5f;

    private float share = 1;
    private float previousShare = 1;
    private float currentFilltarget;
    private float speedUnfill;
    private float? pauseLeft;
    private float? cursorAge;
    private Tween? punch;
    private bool canUnfillRemnant;
    private bool canSetCurrentFill = true;

    /// <summary>Forgets the last owner's hits. The fill itself is left as it is.</summary>
    public void Reset()
    {
        share = previousShare = 1;
        pauseLeft = cursorAge = null;
        canUnfillRemnant = false;
        canSetCurrentFill = true;
        healthGaugeRemnant.Fill = 1;
        damageCursor?.Alpha = 0;
        ShowImpious(0, 1);
    }

    public void Push(float current, float max, bool hasRemnance, bool hasCursor)
    {
        previousShare = share;
        healthGauge.Fill = share = Maths.Clamp01(current / max);
        if (hasCursor && damageCursor != null)
            Strike(damageCursor);
        startRemnance(hasRemnance);
        if (current <= 0)
            ShowPoison(0);
    }

    public void StopDrain() => canUnfillRemnant = false;

    public void ShowPoison(int stacks)
    {
        for (int i = 0; i < poisonStackObject.Count; i++)
            poisonStackObject[i].Active = i < stacks;
    }

    public void ShowImpious(float current, float max)
    {
        necrososisParent.Active = current > 0;
        impiousFill.Fill = current > 0 ? current / max : 0;
    }

    public void Advance(bool mayDrain)
    {
        pauseLeft -= Time.Delta;
        if (pauseLeft <= 0)
        {
            pauseLeft = null;
            canUnfillRemnant = true;
        }
        if (canUnfillRemnant && mayDrain)
            Drain();
        FadeCursor();
    }

    private void startRemnance(bool hasRemnance)
    {
        if (!hasRemnance)
        {
            if (pauseLeft == null && !canUnfillRemnant)
                healthGaugeRemnant.Fill = share;
            return;
        }
        if (canSetCurrentFill)
            currentFilltarget = previousShare;
        canSetCurrentFill = false;
        speedUnfill = (currentFilltarget - share) / DrainSeconds;
        if (!stackRemnance)
            healthGaugeRemnant.Fill = previousShare;
        pauseLeft = totalTimeRemnant;
    }

    private void Drain()
    {
        currentFilltarget = speedUnfill > 0 ? Math.Max(currentFilltarget - speedUnfill * Time.Delta, share) : share;
        healthGaugeRemnant.Fill = currentFilltarget;
        if (currentFilltarget > share)
            return;
        canUnfillRemnant = false;
        canSetCurrentFill = true;
    }

    private void Strike(UiGroup cursor)
    {
        var rect = cursor.Entity.UiRect;
        rect.Offset = rect.Offset with { X = share * healthGauge.UiRect.Width };
        if (punch is { IsRunning: true })
            punch.Restart();
        else
            punch = cursor.Entity.PunchScale(punchScale, duration);
        if (share >= 1)
            return;
        cursor.Alpha = 1;
        cursorAge = 0;
    }

    private void FadeCursor()
    {
        cursorAge += Time.Delta;
        if (cursorAge - totalTimeDamageSign is not (> 0 and float fading))
            return;
        bool isOver = fading >= totalTimeAlphaCursor;
        damageCursor!.Alpha = isOver ? 0 : alphaCurveCursor.Evaluate(fading / totalTimeAlphaCursor);
        if (isOver)
            cursorAge = null;
    }
}
