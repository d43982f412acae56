namespace Korvan.Game;

/// <summary>Bounces the HUD's money counters and shows each change beside them.</summary>
public sealed class _Sc_moneyAnimManager : Component
{
    private const float BounceTime = 0.75f;

    public Animator crebukIconAnimator = null!;
    public Animator crebukTextAnimator = null!;
    public Animator crebukTextAddAnimator = null!;
    public Animator naniteIconAnimator = null!;
    public Animator naniteTextAnimator = null!;
    public Animator nanitesTextAddAnimator = null!;
    public Animator ferailleIconAnimator = null!;
    public Animator ferailleTextAnimator = null!;
    public Animator ferailleTextAddAnimator = null!;
    public Label addCrebuksText = null!;
    public Label addNanitesText = null!;
    public Label addFerailleText = null!;
    public _Sc_audioEvent? removeSound;
    public SoundSource? myAudioSource;

    public void pickUpAnimCrebuk() => Run(Bounce(crebukIconAnimator, crebukTextAnimator, crebukTextAddAnimator));

    public void pickUpAnimNanite() => Run(Bounce(naniteIconAnimator, naniteTextAnimator, nanitesTextAddAnimator));

    public void pickUpAnimFeraille() =>
        Run(Bounce(ferailleIconAnimator, ferailleTextAnimator, ferailleTextAddAnimator));

    public void setTextAddValue(int crebuksAddValue, int nanitesAddValue)
    {
        ShowGain(addCrebuksText, crebuksAddValue);
        ShowGain(addNanitesText, nanitesAddValue);
    }

    public void setTextRemoveValue(int crebuksAddValue, int nanitesAddValue, int ferailleValue)
    {
        ShowLoss(addCrebuksText, crebuksAddValue);
        ShowLoss(addNanitesText, nanitesAddValue);
        ShowLoss(addFerailleText, ferailleValue);
        removeSound.PlayOn(myAudioSource);
    }

    private static void ShowGain(Label label, int amount)
    {
        if (amount > 0)
            (label.Text, label.Color) = ($"+{amount}", Color.White);
    }

    private static void ShowLoss(Label label, int amount)
    {
        if (amount > 0)
            label.Text = $"-{amount}";
    }

    private static IEnumerator<Wait> Bounce(Animator icon, Animator number, Animator change)
    {
        icon.SetBool("pickUp", true);
        number.SetBool("pickUp", true);
        // Two states take turns, so that every change restarts the text.
        bool wasPlaying = change.GetBool("play");
        change.SetBool("play", !wasPlaying);
        change.SetBool("play2", wasPlaying);
        yield return Wait.Seconds(BounceTime);
        icon.SetBool("pickUp", false);
        number.SetBool("pickUp", false);
        change.SetBool("play", false);
        change.SetBool("play2", false);
    }
}
