namespace Korvan.Game;

/// <summary>An orb that feels a wall coming, reappears somewhere else and flies at the player from there.</summary>
public sealed class _Sc_TeleportingProjectile : Component
{
    private const int MostDraws = 100;
    private const float EffectDelay = 0.21f;

    /// <summary>The three feelers, which look along their right axes.</summary>
    public Entity spawnPoint = null!;
    public Entity spawnPoint2 = null!;
    public Entity spawnPoint3 = null!;
    public LayerMask myLayerMask = LayerMask.None;
    public float laserRange;

    /// <summary>A spot is taken when a collider with either tag is within that tag's radius.</summary>
    public string? tagToDetect;
    public string? tagToDetect2;
    public float radiusSphere;
    public float radiusSphere2;
    public float teleportDelay;

    /// <summary>It waits twice as long before it flies on.</summary>
    public bool useScaling;
    public Entity? impactAnchor;
    public _Sc_audioEvent? orbStartSound;
    public _Sc_audioEvent? orbMoveSound;

    /// <summary>Teleports left.</summary>
    public int numberOfTeleportation = 1;

    /// <summary>The feelers are armed.</summary>
    private bool canTeleport = true;
    private _Sc_GetTeleportDestination? _getTeleportDestination;

    private readonly List<Collider> hitColliders = [];
    private int? originalTpNumber;

    private Entity coll => Entity[ShotLayout.Trigger];
    private _Sc_pistolBullet _pistolBullet => Require<_Sc_pistolBullet>();

    /// <summary>Arms an orb that is about to be fired.</summary>
    public void getOriginalPosition(Entity? ennemyParent)
    {
        if (ennemyParent != null)
            _pistolBullet.SetSateliteManagerRef(ennemyParent);
        if (_getTeleportDestination == null)
            _getTeleportDestination = Scene.Find<_Sc_GetTeleportDestination>();
        canTeleport = true;
        numberOfTeleportation = originalTpNumber ??= numberOfTeleportation;
    }

    public void reactivateBullet() => coll.Active = true;

    protected override void OnFrame()
    {
        if (!canTeleport || !(Feels(spawnPoint) || Feels(spawnPoint2) || Feels(spawnPoint3)))
            return;
        canTeleport = false;
        Effects.Play(EffectTags.VizavOrbeImpact, (impactAnchor ?? Entity).Position, Entity.Angle);
        if (numberOfTeleportation > 0 && FindFreeSpot() is { } destination)
            Run(Teleport(destination));
    }

    private bool Feels(Entity feeler) => Probe.Ahead(feeler, laserRange, myLayerMask);

    private Vector2? FindFreeSpot()
    {
        for (int draw = 0; draw < MostDraws && _getTeleportDestination != null; draw++)
        {
            var spot = _getTeleportDestination.getDestination();
            if (!IsNear(spot, tagToDetect, radiusSphere) && !IsNear(spot, tagToDetect2, radiusSphere2))
                return spot;
        }
        return null;
    }

    private bool IsNear(Vector2 spot, string? tag, float radius)
    {
        Physics.OverlapCircle(spot, radius, hitColliders, LayerMask.All);
        return hitColliders.Exists(collider => collider.Entity.Tag == tag);
    }

    private IEnumerator<Wait> Teleport(Vector2 destination)
    {
        Physics.Teleport(Entity, destination);
        coll.Active = false;
        float originalSpeed = _pistolBullet.bulletSpeed;
        _pistolBullet.bulletSpeed = 0;
        numberOfTeleportation--;
        orbStartSound.PlayAt(Position, 25);
        yield return Wait.Seconds(EffectDelay);
        Effects.Play(EffectTags.VizavOrbeTeleport, destination);
        yield return Wait.Seconds(useScaling ? 2 * teleportDelay : teleportDelay);

        Entity.Face(Sc_Cerveau.instance.Entity[PlayerLayout.Center].Position);
        _pistolBullet.bulletSpeed = originalSpeed;
        reactivateBullet();
        Log.Info("teleport_ activate");
        canTeleport = true;
        orbMoveSound.PlayAt(Position, 15);
    }
}
