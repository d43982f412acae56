namespace Korvan.Game;

/// <summary>Looks along a centre, a right and a left ray for something between the enemy and its target.</summary>
public abstract class SightTask : AiCondition
{
    public Shared<Entity?> spawnPoint = new();
    public Shared<Entity?> spawnPointR = new();
    public Shared<Entity?> spawnPointL = new();
    public Shared<Entity?> target = new();
    public LayerMask myLayerMask = LayerMask.None;
    public float laserRange;
    public string? tagToDetect;

    protected bool HasAllPoints =>
        spawnPoint.Value != null && spawnPointR.Value != null && spawnPointL.Value != null && target.Value != null;
    protected float targetDistance => spawnPoint.Value!.DistanceTo(target.Value!);
}
