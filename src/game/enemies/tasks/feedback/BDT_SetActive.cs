namespace Korvan.Game;

/// <summary>Switches an object on or off: a fixed one, or the one in a variable.</summary>
public sealed class BDT_SetActive : AiAction
{
    public Entity? objectToActivate;
    public bool useSharedObject;
    public Shared<Entity?> sharedObjectToDesactivate = new();
    public bool active;

    protected override void Act()
    {
        var switched = useSharedObject ? sharedObjectToDesactivate.Value : objectToActivate;
        if (switched != null)
            switched.Active = active;
    }
}
