namespace Korvan.Game;

/// <summary>A spot of a stalactite rain, which notices whether it lies on an obstacle.</summary>
public sealed class _Sc_stalactiteSpawnPoint : Component
{
    public bool inObstacle;

    /// <summary>Forgets what it knew, and reports afresh at the next step.</summary>
    public void Probe()
    {
        var trigger = Require<CircleCollider>();
        trigger.Enabled = inObstacle = false;
        trigger.Enabled = true;
    }

    protected override void OnTriggerEnter(Collider other) =>
        inObstacle |= other.Entity.Tag is Tags.Wall or Tags.Hole or Tags.Chest;
}
