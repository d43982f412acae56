namespace Korvan.Game;

/// <summary>What enemy and boss bars share: the fill, a remnant that lags behind it, a cursor at its edge, and the afflictions.</summary>
public sealed partial class HealthGauge
{
    public required Image healthGauge;

    /// <summary>One mark for each stack that can be shown.</summary>
    public List<Entity> poisonStackObject = [];
    public required Entity necrososisParent;
    public required Image impiousFill;

    private float share = 1;
    private float previousShare = 1;

    /// <summary>Forgets the last owner's hits. The fill itself is left as it is.</summary>
    public void Reset()
    {
        share = previousShare = 1;
        ResetRemnant();
        HideCursor();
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

    /// <summary>Runs one frame of the remnant and of the cursor.</summary>
    public void Advance(bool mayDrain, bool drainsAfterFade)
    {
        if (canRun)
            HoldRemnant();
        if (canFadeRemnant)
            FadeRemnant(drainsAfterFade);
        if (canUnfillRemnant && mayDrain)
            Drain();
        if (canRundamageSign)
            HoldCursor();
        if (canFadeCursor)
            FadeCursor();
    }

    /// <summary>Advances a phase's clock, and says whether the phase is over. The clock is then back at 0.</summary>
    private static bool RunsOut(ref float clock, float speed, float total)
    {
        clock += speed * Time.Delta;
        if (clock < total)
            return false;
        clock = 0;
        return true;
    }
}
