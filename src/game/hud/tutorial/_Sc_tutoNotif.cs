namespace Korvan.Game;

/// <summary>The box that shows a tip while the player stands in a tip zone.</summary>
public sealed class _Sc_tutoNotif : Singleton<_Sc_tutoNotif>
{
    public Label titleText = null!;
    public Label tipsText = null!;
    public Color textColor = Color.Black;
    public _Sc_tutoNotifAnimations _sc_tutoNotifAnimations = null!;
    public _Sc_InputIndication inputParent = null!;

    private string titleMessage = "";
    private string tipsMessage = "";

    public void DisplayTutoBox(string title, string tip, ActionType action, bool hasInputTip)
    {
        titleMessage = title;
        tipsMessage = tip;
        titleText.Color = tipsText.Color = textColor;
        inputParent.Entity.Active = inputParent.Entity.Parent!.Active = hasInputTip;
        if (hasInputTip)
        {
            inputParent.actionId = action;
            inputParent.setSpriteMode();
        }
        showNotif();
    }

    public void showNotif()
    {
        titleText.Text = titleMessage;
        tipsText.Text = tipsMessage;
        _sc_tutoNotifAnimations.Open();
    }

    public void closeNotif() => _sc_tutoNotifAnimations.Close();
}
