namespace Korvan.Game;

/// <summary>The pictures of a story speech. The one that leaves is wiped off one side as the next is wiped in.</summary>
public sealed class _Sc_introSpeechVisuals : Singleton<_Sc_introSpeechVisuals>
{
    private const string PictureMotion = "speechCanvasIlluAnim";

    public List<Sprite> illustrationsListOB = [];
    public List<Sprite> illustrationsListTransition = [];
    public List<Sprite> illustrationsListEndGame = [];
    public Sprite? videSprite;
    public Image currentIllu = null!;
    public Image nextIllu = null!;
    public UiGroup? mCanvasGroup;

    // For each frame
    public float fillingSpeed = 0.035f;
    public float erasingSpeed = 0.055f;
    public float fadeSpeed = 0.07f;

    /// <summary>The set's first picture has yet to be shown.</summary>
    public bool firstIllu = true;
    public bool canUseSpeech = true;

    private int currentIlluValue;

    private List<Sprite> illustrationsList = [];
    private bool isWiping;

    private Animator? currentIlluAnimator => currentIllu.Get<Animator>();

    private Animator? nextIlluAnimator => nextIllu.Get<Animator>();

    public void showFirstIllu(int set)
    {
        canUseSpeech = true;
        illustrationsList = set switch
        {
            _Sc_IntroSpeech.Onboarding => illustrationsListOB,
            _Sc_IntroSpeech.BiomeTransition => illustrationsListTransition,
            _Sc_IntroSpeech.EndGame => illustrationsListEndGame,
            _ => illustrationsList,
        };
        Show(currentIllu, currentIlluValue, fill: 1, fromFarSide: true);
        nextIllu.Fill = 0;
        isWiping = firstIllu = false;
        relaunchAnimCurrent();
        ReplayMotions();
        RunAfter(Wait.Real(0.25f), forceFirstIllu);
    }

    public void showNextIllu()
    {
        if (firstIllu)
            return;
        Show(currentIllu, currentIlluValue, fill: 1, fromFarSide: false);
        Show(nextIllu, ++currentIlluValue, fill: 0, fromFarSide: true);
        nextIllu.Color = currentIllu.Color.WithAlpha(0);
        currentIllu.Alpha = 1;
        isWiping = true;
        ReplayMotions();
    }

    public void resetValues()
    {
        (currentIlluValue, firstIllu, isWiping) = (0, true, false);
        currentIllu.Sprite = nextIllu.Sprite = videSprite;
        currentIllu.Fill = nextIllu.Fill = 1;
    }

    protected override void OnInstanceCreated()
    {
        currentIllu.Fill = nextIllu.Fill = 0;
        mCanvasGroup?.Alpha = 0;
    }

    protected override void OnFrame()
    {
        if (!canUseSpeech)
            return;
        if (isWiping)
            Step(currentIllu, -erasingSpeed, -2 * fadeSpeed);
        Step(isWiping ? nextIllu : currentIllu, fillingSpeed, fadeSpeed);
    }

    private static void Step(Image image, float fill, float alpha) =>
        (image.Fill, image.Alpha) = (Maths.Clamp01(image.Fill + fill), Maths.Clamp01(image.Alpha + alpha));

    private void Show(Image image, int picture, float fill, bool fromFarSide)
    {
        image.Sprite = picture < illustrationsList.Count ? illustrationsList[picture] : videSprite;
        image.FillMode = fromFarSide ? FillMode.FromRight : FillMode.FromLeft;
        image.Fill = fill;
    }

    private void ReplayMotions()
    {
        RunAfter(Wait.Real(0.4f), relaunchAnimCurrent);
        RunAfter(Wait.Real(0.025f), relaunchAnimNext);
    }

    private void relaunchAnimCurrent() => currentIlluAnimator?.Play(PictureMotion);

    private void relaunchAnimNext() => nextIlluAnimator?.Play(PictureMotion);

    private void forceFirstIllu()
    {
        // A reader who has already turned the page must not see the wipe start over.
        if (!isWiping)
            currentIllu.Fill = 1;
    }
}
