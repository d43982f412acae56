namespace Korvan.Game;

/// <summary>Whether the first of its rays to meet anything meets the player.</summary>
public sealed class BDT_playersInRange : AiCondition
{
    public List<Entity> spawnPoints = [];
    public LayerMask myLayerMask = LayerMask.None;
    public float laserRange;

    protected override bool Holds()
    {
        foreach (var origin in spawnPoints)
        {
            var hit = Probe.Ahead(origin, laserRange, myLayerMask);
            if (hit)
                return hit.Entity.Layer == Layers.Player;
        }
        return false;
    }
}
