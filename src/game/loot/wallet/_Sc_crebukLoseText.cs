namespace Korvan.Game;

/// <summary>Shows the crebuks that are left while the Korvan burns them in place of energy.</summary>
public sealed class _Sc_crebukLoseText : Singleton<_Sc_crebukLoseText>
{
    public Label crebukText => Entity[0].Require<Label>();

    public void setValue(int value) => crebukText.Text = $"{value}";
}
