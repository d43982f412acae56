namespace Korvan.Game;

/// <summary>Moves the reward screen from one panel to the next.</summary>
public sealed class _Sc_rewardMenuAnim : SingleWidget<_Sc_rewardMenuAnim>
{
    private static readonly string[] Flags =
    [
        "Start",
        "ComposUp",
        "NaniteFromKorvans",
        "NaniteFromComposUp",
        "ButtonsMenu",
        "End",
        "ComposUpLoop",
    ];

    public void StartAnim() => myAnimator.SetOnly("Start", Flags);

    public void ComposUpAnim() => myAnimator.SetOnly("ComposUp", Flags);

    public void NanitesFromKorvansAnim() => myAnimator.SetOnly("NaniteFromKorvans", Flags);

    public void NanitesFromComposUpAnim() => myAnimator.SetOnly("NaniteFromComposUp", Flags);

    public void ButtonsMenuAnim() => myAnimator.SetOnly("ButtonsMenu", Flags);

    public void CloseAnim() => myAnimator.SetOnly("End", Flags);

    public void VideAnim() => myAnimator.SetOnly(chosen: null, Flags);

    public void composUpLoopAnim()
    {
        if (myAnimator.GetBool("ComposUpLoop"))
            myAnimator.Play("menuRewardComposUpLoop");
        else
            myAnimator.SetOnly("ComposUpLoop", Flags);
    }
}
