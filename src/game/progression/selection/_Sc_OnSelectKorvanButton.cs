namespace Korvan.Game;

/// <summary>What a robot button answers to: the focus previews its hero, and a press chooses it.</summary>
public sealed class _Sc_OnSelectKorvanButton : Component, ISelectHandler, IDeselectHandler
{
    private OnSelectPerso Robot => Require<OnSelectPerso>();

    public void UseFunction() => Robot.Choose();

    public void OnSelect()
    {
        Require<_Sc_charSelectEnvoieAnim>().PersoButtonSelect();
        Robot.Select();
    }

    public void OnDeselect()
    {
        Require<_Sc_charSelectEnvoieAnim>().PersoButtonUnselect();
        Robot.selecPerso.EndPreview();
    }
}
