namespace Korvan.Game;

/// <summary>Opens and closes the end-of-run screen, and turns it to its details.</summary>
public sealed class _Sc_gameOverMenuAnim : _Sc_gameWinMenuAnim
{
    public override void StartAnim()
    {
        myAnimator.SetBool("isOpened", false);
        base.StartAnim();
    }

    public void setIsOpened() => myAnimator.SetBool("isOpened", true);

    public void showDetailsAnim() => SetDetails(true);

    public void hideDetailsAnim() => SetDetails(false);

    public void playPopSound() => _Sc_menuSoundManager.instance.playGameOverPopSound();

    private void SetDetails(bool shown)
    {
        setIsOpened();
        myAnimator.SetBool("showDetails", shown);
    }
}
