namespace Korvan.Game;

/// <summary>A tab of the cheat panel.</summary>
public abstract class CheatPanel : Component
{
    /// <summary>The tab's content. Its name is the tab's title.</summary>
    public Entity m_Root = null!;

    /// <summary>The tab button's colour while the tab is selected.</summary>
    public Color m_Color = Color.White;
    public Button m_Button = null!;

    public void Select(bool selected)
    {
        m_Root.Active = selected;
        m_Button.Interactable = !selected;
    }
}
