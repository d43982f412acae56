namespace Korvan.Game;

/// <summary>Writes the hearts healed into a floating text.</summary>
public sealed class _Sc_setTextValueHeal : Component
{
    public void receiveText(string Hptext) => Require<Label>().Text = "+" + Hptext;
}
