namespace Korvan.Game;

/// <summary>Lifts a card while its button has the focus.</summary>
public sealed class _Sc_passiveCardAnim : Component, ISelectHandler, IDeselectHandler
{
    public Animator cardAnimator = null!;

    public void OnSelect() => cardAnimator.SetBool("select", true);

    public void OnDeselect() => cardAnimator.SetBool("select", false);
}
