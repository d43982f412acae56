namespace Korvan.Game;

/// <summary>The row of hearts and shields. The pilot's health pushes each change after making it.</summary>
public sealed class _Sc_viePiloteHud : Singleton<_Sc_viePiloteHud>
{
    private const float SettleSeconds = 0.4f;

    private static readonly ChildPath Body = new(0);
    private static readonly ChildPath Fill = new(0, 0);

    public Entity originalHeart = null!;
    public Template heartPref = null!;
    public Template shieldPref = null!;
    public float shakeDuration = 0.2f;
    public float shakeIntensity = 2.5f;
    public Color damageColor = new(1, 0, 0);
    public Color standardColor = Color.White;
    public Color baseColor = Color.White;
    public float delayACtivateHearts = 0.07f;

    public readonly List<Entity> heartList = [];

    private readonly List<Entity> shieldList = [];

    private readonly HashSet<Entity> leavingShields = [];
    private Sequence reveal;

    private static _Sc_piloteHealth Pilot => Sc_Cerveau.instance._sc_piloteHealth;

    public static _Sc_colorFlick FillOf(Entity icon) => icon[Fill].Require<_Sc_colorFlick>();

    public void Init(int maxhealth, int currentHealth, int currentShield)
    {
        resetUi();
        for (int i = 0; i < maxhealth; i++)
            heartList.Add(heartPref.Spawn(originalHeart));
        for (int i = 0; i < currentShield; i++)
            CreateShield();
        updateHealthDisplay(currentHealth);
    }

    public void resetUi()
    {
        heartList.ForEach(Discard);
        shieldList.ForEach(Discard);
        heartList.Clear();
        shieldList.Clear();
        leavingShields.Clear();
    }

    public void updateHealthDisplay(float currenthealth)
    {
        for (int i = 0; i < heartList.Count; i++)
        {
            var fill = FillOf(heartList[i]);
            fill.Entity.Active = i < currenthealth;
            fill.ActivateLastObject(activation: false);
            fill.setfull();
            fill.gauge.Color = baseColor;
        }
        WarnOfLastHeart(currenthealth);
        foreach (var shield in shieldList)
            FillOf(shield).setfull();
    }

    /// <summary>Adds one icon or takes one heart away, whatever the size of the number.</summary>
    public void increaseMaxHeath(int increaseNumber, bool isShield)
    {
        if (increaseNumber > 0 && isShield)
            CreateShield();
        else if (increaseNumber > 0)
            CreateHeart();
        else if (increaseNumber < 0 && heartList.Count > 0)
            RemoveLastHeart();
    }

    /// <summary>Adds a full heart behind the other full ones.</summary>
    public void CreateHeart()
    {
        int place = Math.Clamp(Pilot.CurrentHealth - 1, 0, heartList.Count);
        var heart = heartPref.Spawn(originalHeart);
        heart.SiblingIndex = place;
        heartList.Insert(place, heart);
        Refill(heart);
    }

    public void CreateShield()
    {
        var shield = shieldPref.Spawn(originalHeart);
        shieldList.Add(shield);
        GainHealthAnim(shield[Fill]);
    }

    public void takeOutHealth(int damage)
    {
        if (heartList.ElementAtOrDefault(Pilot.CurrentHealth) is { } heart)
            LoseHealthAnim(heart[Fill], isShield: false);
    }

    public void takeOutShield(int damage)
    {
        if (shieldList.FindLast(icon => !leavingShields.Contains(icon)) is not { } shield)
            return;
        leavingShields.Add(shield);
        LoseHealthAnim(shield[Fill], isShield: true);
    }

    public void heal(int prevHealth, int heal)
    {
        int end = Math.Min(prevHealth + heal, Math.Min(Pilot.maxhealth, heartList.Count));
        for (int i = Math.Max(prevHealth, 0); i < end; i++)
            Refill(heartList[i]);
    }

    public void GainHealthAnim(Entity target)
    {
        target.Require<_Sc_colorFlick>().FillObject();
        Run(delayBeforeUpdate(target, removeShield: false));
    }

    public void LoseHealthAnim(Entity target, bool isShield)
    {
        target.Require<Image>().Color = damageColor;
        target.ShakeScale(shakeDuration, shakeIntensity, vibrato: 50);
        Run(delayBeforeUpdate(target, isShield));
    }

    /// <summary>Reveals the hearts one after another, or hides them all at once.</summary>
    public void gameStartSetHearts(bool activate)
    {
        reveal.Stop();
        if (activate)
        {
            reveal = Run(Reveal());
            return;
        }
        foreach (var heart in heartList)
            heart[Body].Active = false;
    }

    private static void Discard(Entity icon)
    {
        // Leaving the row at once keeps the places of the other icons true within this frame.
        icon.Active = false;
        icon.SetParent(null);
        icon.Destroy();
    }

    private IEnumerator<Wait> delayBeforeUpdate(Entity fill, bool removeShield)
    {
        var icon = fill.Parent!.Parent!;
        yield return Wait.Seconds(SettleSeconds);
        if (removeShield)
            RemoveShield(icon);
        else
            Refresh();
    }

    private IEnumerator<Wait> Reveal()
    {
        for (int i = 0; i < heartList.Count; i++)
        {
            var body = heartList[i][Body];
            body.Active = true;
            body.PunchScale(new(0.15f, 0.3f), 0.15f);
            yield return Wait.Seconds(delayACtivateHearts);
        }
        Refresh();
    }

    private void Refill(Entity heart)
    {
        heart[Fill].Active = true;
        FillOf(heart).gauge.Color = standardColor;
        GainHealthAnim(heart[Fill]);
    }

    private void RemoveLastHeart()
    {
        Discard(heartList[^1]);
        heartList.RemoveAt(heartList.Count - 1);
        Refresh();
    }

    private void RemoveShield(Entity shield)
    {
        if (!shieldList.Remove(shield))
            return;
        leavingShields.Remove(shield);
        Discard(shield);
        WarnOfLastHeart(Pilot.CurrentHealth);
    }

    private void Refresh()
    {
        if (Sc_Cerveau.Exists)
            updateHealthDisplay(Pilot.CurrentHealth);
    }

    private void WarnOfLastHeart(float health)
    {
        if (health == 1 && shieldList.Count == 0 && heartList.Count > 0)
            FillOf(heartList[0]).ActivateLastObject(activation: true);
    }
}
