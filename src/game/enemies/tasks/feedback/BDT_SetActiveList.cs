namespace Korvan.Game;

/// <summary>Switches a list of objects on or off.</summary>
public sealed class BDT_SetActiveList : AiAction
{
    public List<Entity> objectToSets = [];
    public bool activate;

    protected override void Act()
    {
        foreach (var switched in objectToSets)
            switched.Active = activate;
    }
}
