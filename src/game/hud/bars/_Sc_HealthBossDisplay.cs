namespace Korvan.Game;

/// <summary>The boss's bar, with its name and picture. It leaves by itself once the boss is dead.</summary>
public sealed class _Sc_HealthBossDisplay : SingleWidget<_Sc_HealthBossDisplay>
{
    public HealthGauge gauge = null!;
    public _Sc_LoadTextlanguage nomBoss = null!;
    public Image picture = null!;

    /// <summary>One entry for each boss id.</summary>
    public List<bossData> bossTable = [];
    public Color normalColor = new(1, 0, 0);
    public Color dotColor = new(0, 1, 0);

    public bool cantBeDispalyed;
    public bool isActive;

    private int poisonStacks;
    private _Sc_CharaHealthOpti? boss;

    public void displayHealthBar(int bossid, _Sc_CharaHealthOpti bossHealth)
    {
        Open(bossid);
        boss = bossHealth;
        gauge.healthGauge.Fill = bossHealth.currentHealth / bossHealth.MaxHealth;
    }

    /// <summary>Brings in a full bar.</summary>
    public void Open(int bossid)
    {
        StopAll();
        Pause.instance.enableBossHealthComponents();
        resetUI();
        cantBeDispalyed = false;
        isActive = true;
        gauge.Reset();
        gauge.healthGauge.Fill = 1;
        nomBoss.setText(bossTable[bossid].bossName);
        picture.Sprite = bossTable[bossid].pictoBoss;
        exteriorfade(active: true);
        myAnimator.ResetTrigger("end");
        myAnimator.SetTrigger("start");
        myAnimator.Play("bossHealthBarStart");
    }

    public void updateHealthBoss(float current, float max, bool hasRemnance)
    {
        if (hasRemnance)
            gauge.StopDrain();
        gauge.Push(current, max, hasRemnance, hasCursor: true);
        if (current <= 0)
            Run(Leave());
    }

    /// <summary>Empties the bar of a boss that died without a last hit.</summary>
    public void ReportDeath(_Sc_CharaHealthOpti dead)
    {
        if (isActive && dead == boss && gauge.healthGauge.Fill > 0)
            updateHealthBoss(0, dead.MaxHealth, hasRemnance: true);
    }

    public void updatePoisonStack(int quantity, bool clean)
    {
        poisonStacks = clean ? 0 : Math.Max(poisonStacks + quantity, 0);
        gauge.healthGauge.Color = poisonStacks > 0 ? dotColor : normalColor;
        gauge.ShowPoison(poisonStacks);
    }

    public void updateImpious(float impiousCurrent, float impiousMax) => gauge.ShowImpious(impiousCurrent, impiousMax);

    /// <summary>Drops the bar of a fight that was left unfinished.</summary>
    public void resetUI()
    {
        cantBeDispalyed = true;
        isActive = false;
        Require<UiGroup>().Alpha = 0;
        updatePoisonStack(0, clean: true);
    }

    /// <summary>Hides a shown bar for a menu, or brings it back.</summary>
    public void exteriorfade(bool active)
    {
        if (!isActive)
            return;
        if (active)
            Require<Canvas>().Enabled = true;
        Require<UiGroup>().Alpha = active ? 1 : 0;
        myAnimator.Enabled = active;
    }

    protected override void OnInstanceCreated() => Require<UiGroup>().Alpha = 0;

    protected override void OnFrame() => gauge.Advance(mayDrain: true, drainsAfterFade: false);

    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(1);
        isActive = false;
        if (!cantBeDispalyed)
        {
            myAnimator.ResetTrigger("start");
            myAnimator.SetTrigger("end");
        }
        cantBeDispalyed = true;
        yield return Wait.Seconds(2);
        Pause.instance.disableBossHealthComponents();
    }

    /// <summary>The key of a boss's name, and its picture.</summary>
    public sealed record bossData(string bossName, Sprite? pictoBoss);
}
