namespace Korvan.Game;

/// <summary>A tip that the interaction prompt shows while the player touches this object.</summary>
public sealed class _Sc_TutorialBox : Component
{
    public string textToDisplay = "";
    public int imageToDisplay;

    public string TextToDisplay => textToDisplay;
    public int ImageToDisplay => imageToDisplay;
}
