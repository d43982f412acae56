namespace Korvan.Content;

/// <summary>The three stories: their lines' text keys (in the table "story") and their pictures.</summary>
/// <remarks>The first closes at its fourteenth line and changes picture at lines 4 to 13; the others have a picture for each line.</remarks>
public static class Speeches
{
    public static readonly string[] OnboardingPictures = Pictures(
        "dawn",
        "korvans",
        "keeper-of-stars",
        "midnight",
        "masks",
        "guardians",
        "battle",
        "fallen",
        "cadet",
        "signal",
        "gate"
    );
    public static readonly string[] TransitionPictures = Pictures(
        "open-doors",
        "stair",
        "midnight",
        "keeper-of-stars",
        "resolve",
        "ascent"
    );
    public static readonly string[] EndingPictures = Pictures(
        "quiet",
        "push",
        "first-light",
        "dawn",
        "korvans",
        "home"
    );

    public static readonly dialogueData Onboarding = dialogueData.Numbered("speechIntro", 14);
    public static readonly dialogueData Transition = dialogueData.Numbered(
        "speechTransition",
        TransitionPictures.Length
    );
    public static readonly dialogueData Ending = dialogueData.Numbered("speechEnding", EndingPictures.Length);

    private static string[] Pictures(params string[] names) => [.. names.Select(name => $"story/{name}")];
}
