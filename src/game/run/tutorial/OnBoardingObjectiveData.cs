namespace Korvan.Game;

/// <summary>One objective of the tutorial's chain.</summary>
public sealed class OnBoardingObjectiveData
{
    /// <summary>"OnBoarding_Objective_NN"; the objective panel treats a few specially.</summary>
    public string name = "";

    /// <summary>The key of its title, and that of its description without the device's suffix.</summary>
    public string ObjectiveTextTitle = "";
    public string ObjectiveText = "";
    public bool objectiveHasTarget;
    public bool objectiveHasSteps;
    public int objectiveMaxSteps;
    public OnBoardingObjectiveData? nextObjective;
    public bool unlockShield;
    public bool unlockDash;
    public bool unlockGrenade;
}
