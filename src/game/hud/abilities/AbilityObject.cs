namespace Korvan.Game;

/// <summary>One slot of the ability bar: its widgets, and what it holds.</summary>
public sealed class AbilityObject
{
    public required Entity parentAbility;
    public required Image pictoAbility;
    public required Image backgroundAbility;
    public required Image fillGaugeAbility;
    public required Image backgroundUsesAbility;
    public required Label coolDownText;
    public required Label useNumberText;
    public required _Sc_AbilityHudAnimator _abilityAnimator;
    public required _Sc_AbilityHudAnimationWeapon _abilityAnimatorWeapon;
    public SlotContent type;
    public int rarityAbility;
    public float cooldownAbility;

    /// <summary>The clear that follows the last use, while it is still to come.</summary>
    internal Sequence PendingClear;

    private float elapsed;
    private int shownSeconds;

    /// <summary>The uses left of an ability, or the chip sockets of a weapon.</summary>
    public int useNumberAbility
    {
        get;
        set
        {
            field = value;
            useNumberText.Text = $"{value}";
        }
    }

    public bool IsCounting { get; private set; }

    public void ShowIcon(Sprite? icon)
    {
        pictoAbility.Sprite = icon;
        pictoAbility.Enabled = icon != null;
    }

    public void SetCounting(bool counting, Color iconTint)
    {
        IsCounting = counting;
        elapsed = 0;
        fillGaugeAbility.Fill = 0;
        fillGaugeAbility.Enabled = coolDownText.Enabled = counting;
        pictoAbility.Color = iconTint;
    }

    /// <summary>Counts one frame of the cooldown; false once it is over.</summary>
    public bool Count(float cooldown)
    {
        if (elapsed >= cooldown)
            return false;
        elapsed += Time.Delta;
        fillGaugeAbility.Fill = elapsed / cooldown;
        int seconds = (int)(cooldown - elapsed + 1);
        if (seconds != shownSeconds)
            coolDownText.Text = $"{shownSeconds = seconds}";
        return true;
    }
}
