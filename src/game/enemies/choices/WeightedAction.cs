namespace Korvan.Game;

/// <summary>An entry of <see cref="_Sc_RandomActionChances"/>. Several may share an id.</summary>
public sealed class WeightedAction(int actionId, float weight, string actionName = "")
{
    public readonly int actionId = actionId;
    public readonly string actionName = actionName;
    public readonly float actionOriginalWeight = weight;
    public float actionWeight = weight;
    public bool isLastPicked;

    /// <summary>Picks in a row.</summary>
    public int timeUsed;

    /// <summary>Picks in all.</summary>
    public int occurance;
    public Entity? debugObject;
}
