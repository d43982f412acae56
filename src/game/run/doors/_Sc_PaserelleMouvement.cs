namespace Korvan.Game;

/// <summary>A walkway that slides to one stop when its door closes, and back when it opens.</summary>
public sealed class _Sc_PaserelleMouvement : Component
{
    public const int RestStop = 0;
    public const int FightStop = 1;

    public List<Destinations> destinationTable = [];
    public float moveSpeed;
    public float laserRange = 1;
    public LayerMask myLayerMask = Masks.Stops;
    public string targetTag = Tags.WalkwayStop;
    public float screenShakeStrengt = 1;
    public float shakeTime = 1;
    public float shakeStrenght = 1;
    public int shakeVibrato = 10;

    /// <summary>On from the start of the trip to the fight stop until the walkway is back at rest.</summary>
    public Entity? collToActivate;

    /// <summary>Sparks may show.</summary>
    public bool canbeUsed;

    private bool canRun;
    private int currentDestination;
    private Vector2 directionAngle;

    private Entity Platform => Entity[0];

    public void LaunchMove(int destinationSent)
    {
        if (destinationSent == currentDestination)
            return;
        currentDestination = destinationSent;
        var stop = destinationTable[destinationSent];
        directionAngle = (stop.destinationTransform.Position - Platform.Position).Normalized();
        canRun = true;
        if (destinationSent == FightStop)
            collToActivate?.Active = true;
        Platform[0].ShakePosition(shakeTime, shakeStrenght, shakeVibrato);
        RunAfter(
            stop.delaybeforeFx,
            () =>
            {
                if (canbeUsed)
                    stop.sapksToActivate?.Active = true;
            }
        );
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        Platform.MoveLocally(directionAngle * moveSpeed * Time.Delta);
        var hit = Physics.Ray(Platform.Position, directionAngle, laserRange, myLayerMask);
        if (
            hit
            && hit.Entity.Tag == targetTag
            && hit.Entity.Parent == destinationTable[currentDestination].destinationTransform
        )
            Arrive();
    }

    private void Arrive()
    {
        if (currentDestination == RestStop)
        {
            _Sc_screenShakeTween.instance.Shake(0.1f, screenShakeStrengt);
            collToActivate?.Active = false;
        }
        canRun = false;
        foreach (var stop in destinationTable)
            stop.sapksToActivate?.Active = false;
    }

    /// <summary>A stop, whose child collider the walkway feels for, with its sparks and their delay from the trip's start.</summary>
    public sealed record Destinations(
        Entity destinationTransform,
        float delaybeforeFx = 0,
        Entity? sapksToActivate = null
    );
}
