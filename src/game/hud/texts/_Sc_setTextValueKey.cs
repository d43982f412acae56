namespace Korvan.Game;

/// <summary>Writes the keys gained or spent into a floating text.</summary>
public sealed class _Sc_setTextValueKey : Component
{
    public void receiveText(string keyTxt) => Require<Label>().Text = "+" + keyTxt;

    public void receiveTextRemove(string keyTxt) => Require<Label>().Text = "-" + keyTxt;
}
