/*
 * Builds the tutorial's objectives once, as shared objects linked into chains. Numbered joins the
 * members of a chain through nextObjective, then flattens the chains into All and names the
 * results. Of finds one by its text key and hands out the shared instance, which TutorialStage
 * compares with the running objective, so a copy would not do.
 */
namespace Korvan.Content;

/// <summary>The tutorial's objectives, numbered from 1. Their texts are in the table "tutorial".</summary>
/// <remarks>A chain ends where its room does. The next room's entrance announces its own first objective.</remarks>
public static class Objectives
{
    /// <summary>
    /// Each fallen training target reports one step, so the room's map needs this many target
    /// markers.
    /// </summary>
    public const int TrainingTargets = 3;

    public static readonly IReadOnlyList<OnBoardingObjectiveData> All = Numbered(
        [Named("Move"), Named("Onward")],
        [Named("Dash", dash => dash.unlockDash = true)],
        [Named("Gun"), Counted("Targets", TrainingTargets), Named("Onward")],
        [Named("FirstFight"), Named("Ability", ability => ability.unlockGrenade = true), Named("Barricade")],
        [Named("Fight"), Named("Signal")],
        [Named("Wreck"), Showing("Energy"), Named("Board"), Named("KorvanFight"), Named("Onward")],
        [Showing("Refill"), Named("Shield", shield => shield.unlockShield = true), Named("Onward")],
        [Named("Chip"), Named("Equip")],
        [Named("Experience"), Named("LevelUp"), Named("Portal")]
    );

    /// <summary>The first objective of this name, such as "Dash".</summary>
    public static OnBoardingObjectiveData Of(string name) =>
        All.First(objective => objective.ObjectiveText == TextKey(name));

    private static string TextKey(string name) => $"objective{name}";

    private static OnBoardingObjectiveData Named(string name, Action<OnBoardingObjectiveData>? change = null)
    {
        var objective = new OnBoardingObjectiveData
        {
            ObjectiveTextTitle = TextKey(name),
            ObjectiveText = TextKey(name),
        };
        change?.Invoke(objective);
        return objective;
    }

    private static OnBoardingObjectiveData Showing(string name) =>
        Named(name, objective => objective.objectiveHasTarget = true);

    private static OnBoardingObjectiveData Counted(string name, int steps) =>
        Named(name, objective => (objective.objectiveHasSteps, objective.objectiveMaxSteps) = (true, steps));

    private static OnBoardingObjectiveData[] Numbered(params OnBoardingObjectiveData[][] chains)
    {
        // Pairs each objective with its successor in the same chain: Gun with Targets, then
        // Targets with Onward. The last gets no successor, and a chain of one, such as Dash,
        // yields no pair.
        foreach (var (objective, next) in chains.SelectMany(chain => chain.Zip(chain.Skip(1))))
            objective.nextObjective = next;
        OnBoardingObjectiveData[] all = [.. chains.SelectMany(chain => chain)];
        // Numbers run on across the chains: Move is 01, Onward 02 and Dash 03. Inserting an
        // objective therefore renames those after it.
        foreach (var (index, objective) in all.Index())
            objective.name = $"OnBoarding_Objective_{index + 1:00}";
        return all;
    }
}
