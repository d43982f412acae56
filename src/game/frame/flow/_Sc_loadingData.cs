namespace Korvan.Game;

/// <summary>The tips of the loading screen.</summary>
public sealed class _Sc_loadingData
{
    public List<RandomTip> tipsList = [];

    public string DestinationName { get; set; } = "";

    public Sprite? ImageToShow { get; set; }

    public RandomTip? TipToGive { get; set; }

    /// <summary>One tip; <paramref name="textTip"/> is its text key.</summary>
    public sealed record RandomTip(string textTip, bool isControlTip = false, string manipTip = "", int inputIndex = 0);
}
