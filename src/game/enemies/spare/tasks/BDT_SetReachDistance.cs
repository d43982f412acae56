namespace Korvan.Game;

/// <summary>Sets how near the path agent must come, and its speed if asked.</summary>
public sealed class BDT_SetReachDistance : AiAction
{
    public Shared<float> distanceToReach = 0;
    public bool updateSpeed;
    public Shared<float> speedToSend = 0;

    protected override void Act()
    {
        var pathAgent = Owner.Require<PathAgent>();
        pathAgent.EndReachedDistance = distanceToReach.Value;
        if (updateSpeed)
            pathAgent.MaxSpeed = speedToSend.Value;
    }
}
