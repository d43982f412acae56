namespace Korvan.Game;

/// <summary>Who a speaker is, and how they talk.</summary>
public sealed class pnjData
{
    /// <summary>A text key.</summary>
    public string pnjName = "";

    /// <summary>The colours of the dialogue box's name plate and of the name on it.</summary>
    public Color pnjColor = Color.Black;
    public Color pnjNameColor = Color.White;
    public bool bubblePnj;

    /// <summary>Speaks one line unasked when the player comes near, and ignores the interact action.</summary>
    public bool triggerPnj;
}
