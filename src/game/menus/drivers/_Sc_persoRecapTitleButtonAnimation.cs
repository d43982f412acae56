namespace Korvan.Game;

/// <summary>Plays the focus of a tab's title on its parent's animator.</summary>
public sealed class _Sc_persoRecapTitleButtonAnimation : Component
{
    private Animator? myAnimator => Entity.Parent?.Get<Animator>();

    public void setButtonSelect() => myAnimator?.SetBool("Select", true);

    public void setButtonUnSelect() => myAnimator?.SetBool("Select", false);
}
