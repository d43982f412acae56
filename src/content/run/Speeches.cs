namespace Korvan.Content;

/// <summary>The three stories: their lines' text keys and their pictures.</summary>
/// <remarks>The first closes at its fourteenth line and changes picture at lines 4 to 13; the others have a picture for each line.</remarks>
public static class Speeches
{
    public static readonly dialogueData Onboarding = new("speechIntro1");
    public static readonly dialogueData Transition = new("speechTransition1");
    public static readonly dialogueData Ending = new("speechEnding1");

    public static readonly string[] OnboardingPictures = [];
    public static readonly string[] TransitionPictures = [];
    public static readonly string[] EndingPictures = [];
}
