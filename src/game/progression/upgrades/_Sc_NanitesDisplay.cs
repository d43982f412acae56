namespace Korvan.Game;

/// <summary>The nanite counter of the selection screen.</summary>
public sealed class _Sc_NanitesDisplay() : TimedStateDriver("idle", "bump")
{
    public const int Idle = 0;
    public const int Bump = 1;

    public Label nanitesText = null!;
    public Label spentNanitesText = null!;

    public void updateTotal() => nanitesText.Text = $"{_Sc_DataToSave.instance.psymAccumulated}";

    /// <summary>A bump shows what was spent beside the total.</summary>
    public void setState(int state, int nanitesSpent)
    {
        if (state == Bump)
            spentNanitesText.Text = "-" + nanitesSpent;
        setState(state);
    }

    protected override void OnEnabled() => updateTotal();

    protected override (int, float)? FollowUp(int state) => state == Bump ? (Idle, 1) : null;
}
