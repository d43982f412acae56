namespace Korvan.Game;

/// <summary>An earlier panel of five lines under child 1. Each keeps the words it starts with, and gets a number.</summary>
public sealed class _Sc_playerInfosDisplay : Component
{
    private (Label Line, string Prefix)[] lines = [];

    private Entity infoParent => Entity[1];

    public void getInfos(int currentLevel, int skillPoints, int survivalBranch, int attackBranch, int energyBranch)
    {
        int[] figures = [currentLevel, skillPoints, survivalBranch, attackBranch, energyBranch];
        foreach (var ((line, prefix), figure) in lines.Zip(figures))
            line.Text = prefix + figure;
    }

    protected override void OnStart() =>
        lines = [.. infoParent.GetAllInChildren<Label>().Select(line => (line, line.Text))];
}
