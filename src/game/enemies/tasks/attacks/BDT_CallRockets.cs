namespace Korvan.Game;

/// <summary>Asks the room for a volley of rockets, cancels it, or picks one of its rockets.</summary>
public sealed class BDT_CallRockets : AiAction
{
    public Shared<Entity?> target = new();
    public int rocketNumber = 10;
    public float delayRockets = 0.3f;
    public bool addSound;

    /// <summary>Starts even while another volley is under way.</summary>
    public bool setRocketCount;
    public bool isCancel;
    public bool getRocket;
    public Shared<Entity?> rocket = new();
    public Shared<Vector2> newPosition = Vector2.Zero;

    protected override void Act()
    {
        var randomPositions = Room[RoomLayout.RocketSummoner].Require<_Sc_PickRandomHitBoxPositions>();
        if (isCancel)
        {
            randomPositions.cancelRockets();
        }
        else if (!getRocket)
        {
            if (setRocketCount)
                randomPositions.setRocketCount();
            randomPositions.manualStart(Health, target.Value, rocketNumber, delayRockets, addSound);
        }
        else if (randomPositions.getRandomRocket() is { } picked)
        {
            (rocket.Value, newPosition.Value) = (picked, picked.Position);
        }
    }
}
