namespace Korvan.Game;

/// <summary>The word of victory or defeat at the end of a run.</summary>
public sealed class _Sc_TextHud : Component
{
    public Label victoryText = null!;
    public Label defeatText = null!;

    public void displayEndGameText(bool victory) => RunAfter(0.2f, victory ? ShowVictory : ShowDefeat);

    public void Hide() => victoryText.Enabled = defeatText.Enabled = false;

    protected override void OnStart() => Hide();

    private void ShowVictory() => victoryText.Enabled = true;

    private void ShowDefeat()
    {
        defeatText.Enabled = true;
        _Sc_DamageBorderScreen.instance?.deathFeedBack();
    }
}
