namespace Korvan.Game;

/// <summary>The nanite counter of the selection screen.</summary>
public sealed class _Sc_NanitesDisplay() : TimedStateDriver("idle", "bump")
{
    private const int Idle = 0;
    private const int Bump = 1;

    public Label nanitesText = null!;
    public Label spentNanitesText = null!;

    public void updateTotal() => nanitesText.Text = $"{_Sc_DataToSave.instance.psymAccumulated}";

    public void ShowSpending(int nanites)
    {
        updateTotal();
        spentNanitesText.Text = "-" + nanites;
        setState(Bump);
    }

    protected override void OnEnabled() => updateTotal();

    protected override (int, float)? FollowUp(int state) => state == Bump ? (Idle, 1) : null;
}
