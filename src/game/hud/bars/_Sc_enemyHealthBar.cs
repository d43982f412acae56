namespace Korvan.Game;

/// <summary>The small bar of an enemy or a prop. Its owner pushes every change.</summary>
public sealed class _Sc_enemyHealthBar : Component
{
    public HealthGauge gauge = null!;
    public Image healthGaugeBG = null!;
    public Color normalColor = new(1, 0, 0);
    public Color dotColor = new(0, 1, 0);
    public Color stunColor = new(0, 0, 1);
    public UiGroup? buffCanvas;
    public Entity? S306buffIcon;

    private bool isDoting;
    private bool isStun;
    private int poisonStacks;
    private _Sc_EnemyState? owner;

    public Canvas? parentCanvas => field ??= Get<Canvas>();

    public void getCanvas() => enableCanvas(false);

    public void enableCanvas(bool active) => parentCanvas?.Enabled = active;

    public void displayHealth(bool display)
    {
        enableCanvas(display);
        if (display)
            _Sc_EnemiesUIManager.instance?.addToList(Entity, add: true);
        gauge.healthGauge.Enabled = gauge.healthGaugeRemnant.Enabled = healthGaugeBG.Enabled = display;
    }

    public void setStarthealth(float health)
    {
        // The pilot's death puts every shown bar away, and a pooled enemy brings its bar to its next life.
        Entity.Active = true;
        owner = Entity.Parent?.Get<_Sc_EnemyState>();
        gauge.Reset();
        setS306BuffIcon(owner != null && owner.isS306);
    }

    public void updateHealthDisplay(float current, float max, bool hasRemnance, bool hasCursor)
    {
        displayHealth(true);
        gauge.Push(current, max, hasRemnance, hasCursor);
        if (current <= 0)
            _Sc_EnemiesUIManager.instance?.addToList(Entity, add: false);
    }

    public void updatePoisonStack(int quantity, bool clear)
    {
        poisonStacks = clear ? 0 : poisonStacks + quantity;
        gauge.ShowPoison(poisonStacks);
    }

    public void setDotStatus(bool status)
    {
        isDoting = status;
        Recolour();
    }

    public void setStunStatus(bool status)
    {
        isStun = status;
        Recolour();
    }

    public void updateImpious(float impiousCurrent, float impiousMax) => gauge.ShowImpious(impiousCurrent, impiousMax);

    public void updateBuff(int alpha) => buffCanvas?.Alpha = alpha;

    public void setS306BuffIcon(bool state) => S306buffIcon?.Active = state;

    protected override void OnFrame() => gauge.Advance(mayDrain: owner != null && !owner.isS306, drainsAfterFade: true);

    private void Recolour() =>
        gauge.healthGauge.Color =
            isStun ? stunColor
            : isDoting ? dotColor
            : normalColor;
}
