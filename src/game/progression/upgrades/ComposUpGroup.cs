namespace Korvan.Game;

/// <summary>The tab of one attack: its upgrade buttons, and which of them are equipped.</summary>
public sealed class ComposUpGroup
{
    public string groupName = "Principal";
    public required UiGroup canvasGroup;
    public required _Sc_OnselectComposUpOnglet _ongletButton;
    public required Image attackIcon;
    public required _Sc_LoadTextlanguage attackTitle;
    public required _Sc_LoadTextlanguage attackText;
    public readonly List<_Sc_OnSelectComposUpButton> buttons = [];

    private readonly List<_Sc_OnSelectComposUpButton> equipped = [];
    private int capacity = 1;

    /// <summary>Equips a button, in place of the oldest when there is no room.</summary>
    public void Add(_Sc_OnSelectComposUpButton button)
    {
        if (equipped.Count >= capacity)
            equipped[0].UseFunction(forceDesactivation: false);
        equipped.Add(button);
        ShowBadges();
    }

    public void Remove(_Sc_OnSelectComposUpButton button)
    {
        equipped.Remove(button);
        ShowBadges();
    }

    public void Describe(Sprite? icon, string titleKey, string textKey)
    {
        attackIcon.Sprite = icon;
        attackTitle.setText(titleKey);
        attackText.setText(textKey);
    }

    public void Reset(int newCapacity)
    {
        capacity = newCapacity;
        equipped.Clear();
        buttons.ForEach(button => button.UseFunction(forceDesactivation: true));
        ShowBadges();
    }

    private void ShowBadges()
    {
        foreach (var button in buttons)
        {
            int place = equipped.IndexOf(button);
            button.orderBadge.Entity.Active = capacity > 1 && place >= 0;
            button.orderBadge.Text = place == 0 ? "1 / 2" : "2 / 2";
        }
    }
}
