namespace Korvan.Game;

/// <summary>A spiked block, its first child, that runs from stop to stop and may carry a turret.</summary>
public sealed class _Sc_PatrolSystem : Component, ITrap
{
    private const int VisualChild = 1;

    public List<Destinations> destinationTable = [];
    public float moveSpeed;
    public float delayBetweenDestinations;

    /// <summary>How long the block runs on after its ray has met the stop.</summary>
    public float delayBeforePause;
    public bool hasStartUp;
    public float delayStartUp = 0.1f;

    /// <summary>At either end, go on with the other.</summary>
    public bool loop;

    /// <summary>Without <see cref="loop"/>, turn back at either end.</summary>
    public bool rewind = true;
    public bool doScreenShake;
    public bool doPositionShake;
    public float screenShakeStrengt = 2.75f;

    /// <summary>From this speed on, an impact is a large one.</summary>
    public float speedCap = 40;
    public float laserRange = 1;
    public LayerMask myLayerMask = Masks.Stops;
    public bool hasGun;

    /// <summary>The hit box, on while the patrol runs.</summary>
    public Entity spikes = null!;
    public Entity? wallCollider;

    /// <summary>The sparks of a run to the right, up, left and down.</summary>
    public List<Entity> sparkObjects = [];

    public int currentDestination;

    private bool goesForward = true;
    private bool active;
    private bool dead;
    private bool canRun;

    private Vector2 directionAngle;
    private bool canRay = true;

    private Entity Block => Entity[0];

    private _Sc_TurretShoot? _turretShoot => hasGun ? Block.Get<_Sc_TurretShoot>() : null;

    private float rotZ => Maths.SignedAngle(directionAngle.Angle());

    public void ActivateTrap(bool activate)
    {
        if (dead)
            return;
        active = activate;
        if (!activate)
            Halt();
        else if (hasStartUp)
            RunAfter(delayStartUp, SetOff);
        else
            SetOff();
    }

    public void permanentlyStopTraps() => dead = true;

    protected override void OnStart() => setAngle(1);

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        Block.MoveLocally(directionAngle * moveSpeed * Time.Delta);
        if (canRay && FeelsStop())
        {
            canRay = false;
            RunAfter(delayBeforePause, ChangeDestination);
        }
        ShowSparks(
            rotZ switch
            {
                >= -135 and <= -45 => 3,
                >= 135 or < -135 => 2,
                >= 45 => 1,
                _ => 0,
            }
        );
    }

    private bool FeelsStop()
    {
        var hit = Physics.Ray(Block.Position, directionAngle, laserRange, myLayerMask);
        return hit && hit.Entity.Parent == destinationTable[currentDestination].destinationTransform;
    }

    private void SetOff()
    {
        if (!active)
            return;
        canRay = canRun = true;
        _turretShoot?.ActivateTrap(true);
        spikes.Active = true;
    }

    private void Halt()
    {
        canRay = canRun = false;
        _turretShoot?.ActivateTrap(false);
        spikes.Active = false;
        wallCollider?.Active = true;
        ShowSparks(null);
    }

    private void ChangeDestination()
    {
        ShowSparks(null);
        canRun = false;
        Effects.Play(
            moveSpeed >= speedCap ? EffectTags.PatrolHitWallAll : EffectTags.PatrolHitWallAllSmall,
            Block.Position,
            rotZ
        );
        if (doScreenShake)
            _Sc_screenShakeTween.instance.Shake(0.2f, screenShakeStrengt);
        if (doPositionShake)
            Block[VisualChild].ShakePosition(0.1f, strength: 0.13f, vibrato: 20, fadeOut: false);
        setAngle(NextStop());
        RunAfter(delayBetweenDestinations, LeaveStop);
    }

    private void LeaveStop()
    {
        if (!active)
            return;
        canRay = canRun = true;
        destinationTable[currentDestination].sapksToActivate?.Active = true;
    }

    private int NextStop()
    {
        int step = goesForward ? 1 : -1,
            count = destinationTable.Count;
        int next = currentDestination + step;
        if (loop || (next >= 0 && next < count))
            return (next + count) % count;
        if (!rewind)
            return currentDestination;
        goesForward = !goesForward;
        return currentDestination - step;
    }

    private void setAngle(int stop)
    {
        currentDestination = stop;
        directionAngle = (destinationTable[stop].destinationTransform.Position - Block.Position).Normalized();
    }

    private void ShowSparks(int? shown)
    {
        for (int i = 0; i < sparkObjects.Count; i++)
            sparkObjects[i].Active = i == shown;
    }

    /// <summary>A stop, whose child collider the patrol feels for, and what is switched on when it sets off there.</summary>
    public sealed record Destinations(Entity destinationTransform, Entity? sapksToActivate = null);
}
