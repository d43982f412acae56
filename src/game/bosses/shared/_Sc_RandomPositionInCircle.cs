namespace Korvan.Game;

/// <summary>The rectangle from which a boss and its clones draw their next spots, each of which gets a marker.</summary>
public sealed class _Sc_RandomPositionInCircle : SpotPicker
{
    /// <summary>The marker that is copied for a spot, but for those of <see cref="useSphereCast"/>, which are pooled.</summary>
    public Template prefabToSpawn = null!;

    /// <summary>How far, on each axis, a new spot must lie from the last.</summary>
    public float offsetX;
    public float offsetY;
    public int maxTry = 100;

    /// <summary>A spot must be free of occupants, instead of far from the last.</summary>
    public bool useSphereCast;
    public Entity? anchorObject;

    public Vector2 lastDestination;
    public int currentTry;

    /// <summary>The marker of the last spot.</summary>
    public Entity? currentObject;
    public Entity? newPosition;

    public void Instantiation(bool getCenter)
    {
        var spot = getCenter ? Position : DrawSpot();
        bool pooled = useSphereCast && !getCenter;
        var marker = pooled
            ? Effects.Play(EffectTags.BossDestination, spot)
            : prefabToSpawn.Spawn(spot, parent: Entity);
        if (marker == null)
            return;
        if (pooled)
            newPosition = marker;
        (currentObject, lastDestination, currentTry) = (marker, spot, 0);
    }

    public Vector2 getRandomPosition() => AnySpot();

    public void ResetObjectPosition()
    {
        if (anchorObject != null)
            Entity.Position = anchorObject.Position;
    }

    public void cleanAllChild()
    {
        foreach (var marker in Entity.Children)
            marker.Destroy();
        lastDestination = Position;
    }

    protected override void OnStart() => lastDestination = Position;

    private Vector2 DrawSpot()
    {
        var spot = getRandomPosition();
        for (; !Accepts(spot) && currentTry < maxTry; currentTry++)
            spot = getRandomPosition();
        return spot;
    }

    private bool Accepts(Vector2 spot)
    {
        var gap = Vector2.Abs(spot - lastDestination);
        return useSphereCast ? !SomeOneIsAlreadyThere(spot) : gap.X > offsetX && gap.Y > offsetY;
    }
}
