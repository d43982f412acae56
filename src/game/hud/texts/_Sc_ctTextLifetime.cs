namespace Korvan.Game;

/// <summary>Pops up when the tactical ability gains uses.</summary>
public sealed class _Sc_ctTextLifetime : GainText
{
    public void ManualStart(int value)
    {
        Begin();
        Entity[0].Require<Label>().Text = value == 1 ? "+1" : "+" + value;
    }
}
