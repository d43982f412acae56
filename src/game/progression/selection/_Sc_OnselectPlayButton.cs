namespace Korvan.Game;

/// <summary>The button that starts the run.</summary>
public sealed class _Sc_OnselectPlayButton : Component, ISelectHandler, IDeselectHandler
{
    public SelectionPerso _selectPerso = null!;

    public void activateButton(bool active) => Require<Button>().Interactable = active;

    public void OnSelect() => Show("selected");

    public void OnDeselect() => Show("unSelect");

    public void Press()
    {
        _Sc_UiSoundsPlayer.instance.playUIclick();
        _selectPerso.launchPlay();
        Show("pressed");
    }

    private void Show(string flag) =>
        Entity.Parent!.Require<Animator>().SetOnly(flag, "selected", "unSelect", "pressed");
}
