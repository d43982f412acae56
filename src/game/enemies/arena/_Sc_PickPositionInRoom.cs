namespace Korvan.Game;

/// <summary>Picks a free spot of a room, or one of a list of anchors.</summary>
public sealed class _Sc_PickPositionInRoom : SpotPicker
{
    /// <summary>The retries left for the picker's whole life.</summary>
    public int trialNumber = 100;
    public bool getFromList;
    public List<Entity> destinationList = [];

    public Vector2 destinationToGet;

    public void getRandomPosition()
    {
        if (!getFromList)
            destinationToGet = PickSpot(ref trialNumber);
        else if (destinationList.Count > 0)
            destinationToGet = Rng.Rules.Pick(destinationList).Position;
    }
}
