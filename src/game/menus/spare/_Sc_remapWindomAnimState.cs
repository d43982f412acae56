namespace Korvan.Game;

/// <summary>Opens (1) and closes (0) the window that asks for a new binding.</summary>
public sealed class _Sc_remapWindomAnimState() : StateDriver("close", "open", "idle")
{
    public Label inputToChangeText = null!;

    public override void setState(int state)
    {
        if (state is 0 or 1)
            base.setState(state);
        else
            setanimator();
    }

    public void setText(string text) => inputToChangeText.Text = text;
}
