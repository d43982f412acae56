namespace Korvan.Game;

/// <summary>The button that starts the run.</summary>
public sealed class _Sc_OnselectPlayButton : Component
{
    public SelectionPerso _selectPerso = null!;

    public void activateButton(bool active) => Require<Button>().Interactable = active;

    public void Press()
    {
        _Sc_UiSoundsPlayer.instance.playUIclick();
        _selectPerso.launchPlay();
    }
}
