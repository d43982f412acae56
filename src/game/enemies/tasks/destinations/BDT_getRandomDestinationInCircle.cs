namespace Korvan.Game;

/// <summary>Asks an arena's picker for a new spot, and takes its marker.</summary>
public sealed class BDT_getRandomDestinationInCircle : AiCondition
{
    public Shared<Entity?> destinationmaster = new();
    public bool backToCenter;
    public Shared<Entity?> destinationObject = new();

    protected override bool Holds()
    {
        if (destinationmaster.Value?.Get<_Sc_RandomPositionInCircle>() is not { } picker)
            return false;
        picker.Instantiation(backToCenter);
        destinationObject.Value = picker.currentObject;
        return true;
    }
}
