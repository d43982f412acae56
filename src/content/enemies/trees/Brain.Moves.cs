using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// Getting about. Every move has a time limit, so that a blocked way never stalls the tree.
public sealed partial class Brain
{
    private const float SightRange = 200;
    private const float Arrived = 1.5f;
    private const float PersonalSpace = 7;

    public Node Within(float distance) =>
        new BDT_checkShootDistance { currentTarget = Target, shootingRange = distance };

    /// <summary>The target is within range, with no wall along the aim.</summary>
    public Node InSight(float range) =>
        Sequence(
            Within(range),
            new BDT_RayCast
            {
                target = Target,
                myLayerMask = Masks.Walls,
                laserRange = SightRange,
                laserRange2 = SightRange,
                laserRange3 = SightRange,
                tagToDetect = Tags.Wall,
                tagToDetect3 = Tags.Door,
                useOneRay = true,
                reverseRetun = true,
            }
        );

    /// <summary>The player stands on the line of the aim, with no wall between.</summary>
    public Node PlayerInLine() =>
        new BDT_playersInRange
        {
            spawnPoints = [Body.Aim],
            myLayerMask = Masks.Sight,
            laserRange = SightRange,
        };

    /// <summary>The target has a wall for cover.</summary>
    public Node TargetInCover() =>
        new BDT_IsPlayerBehindWall
        {
            spawnPoint = Body.Aim,
            spawnPointL = Body.Aim.AddChild("Left eye", new Vector2(0, 0.3f)),
            spawnPointR = Body.Aim.AddChild("Right eye", new Vector2(0, -0.3f)),
            target = Target,
            myLayerMask = Masks.Sight,
            laserRange = SightRange,
            tagToDetect = Tags.Wall,
        };

    /// <summary>Walks at the target until it is in sight. Fails if that takes too long.</summary>
    public Node CloseIn(float range, float limit = 3)
    {
        const float Headway = 4;
        var start = Vector2.Zero;
        var approach = Sequence(
            Do(() => start = Self.Position),
            Walk(),
            Race(UntilSuccess(InSight(range)), Follow(Target, Speed), Fail(Delay(limit)))
        );
        // Paths know nothing of urns, barrels and other enemies, so one that got nowhere tries from somewhere else.
        var sidestep = Fail(Check(() => Vector2.Distance(start, Self.Position) < Headway), Wander(1));
        return Selector(InSight(range), approach, sidestep);
    }

    public Node WalkToSpot(float limit) => Succeed(Walk(), Race(MoveTo(Spot, Speed, Arrived), Delay(limit)));

    /// <summary>Picks spots until one is that far from the player. Fails if none is found in a few frames.</summary>
    public Node SpotClearOfPlayer(Node pick, float clearance) =>
        Race(
            UntilSuccess(pick, new BDT_OverlapCircle { destination = Spot, detectionRadius = clearance }),
            Fail(Delay(0.12f))
        );

    /// <summary>Vanishes, and appears at a spot of the room that it could have walked straight to.</summary>
    public Node Blink(float clearance)
    {
        var pick = Sequence(
            new BDT_GetRandomPositionInRoom(),
            new BDT_GetRandomPositionInRoom { get = true, newPosition = Spot },
            new BDT_CheckNavMesh { character = Self, targetPosition = Spot }
        );
        return Sequence(
            Stand(),
            SpotClearOfPlayer(pick, clearance),
            Effect(EnemyPools.Blink, Body.Marker),
            new BDT_Teleport
            {
                useAGameObject = false,
                destinationPosition = Spot,
                addPunchScaleEffect = true,
                Skeleton_ = Body.Skeleton,
                scaleMultiplier = new(-0.25f, 0.33f),
                duree = 0.3f,
            },
            Effect(EnemyPools.Blink, Body.Marker),
            Delay(0.4f)
        );
    }

    /// <summary>Floats to a spot close by.</summary>
    public Node Drift(float reach) =>
        FloatTo(
            new BDT_SetRandomDestination
            {
                minDistanceX = -reach,
                maxDisatnceX = reach,
                minDistanceY = -reach,
                maxDistanceY = reach,
                destination = Spot,
            }
        );

    /// <summary>Floats a little to the left or the right.</summary>
    public Node Sidle(float reach) =>
        FloatTo(
            new _Sc_RandomPositionEnnemy
            {
                character = Self,
                minRangeX = -reach,
                maxRangeX = reach,
                destination = Spot,
            }
        );

    /// <summary>Picks the spot at a distance along the aim.</summary>
    public Node PickSpotAhead(float distance) =>
        new BDT_ModifyVector3
        {
            vectorSource = Body.Aim.AddChild("Ahead", new Vector2(distance, 0)),
            usePosition = true,
            originalvector = Spot,
        };

    /// <summary>Strolls from one open spot to the next for about so long.</summary>
    public Node Wander(float seconds, float step = 14)
    {
        var pick = new BDT_PickARandomDestination
        {
            directionTable = Body.Compass(8, step),
            finalDestination = Spot,
            myLayerMask = Body.Agent.Flying ? Masks.Bodies : Masks.Obstacles,
            rulerSpawnpoint = Body.Marker,
            rulerlaserRange = SightRange,
            maximumDistance = step,
        };
        return Race(
            Forever(
                Selector(
                    Sequence(SpotClearOfPlayer(pick, PersonalSpace), WalkToSpot(limit: 1.5f), Pause(0.15f)),
                    Pause(0.3f)
                )
            ),
            Delay(0.8f * seconds, 1.2f * seconds)
        );
    }

    /// <summary>Picks the spot at a distance and a bearing from the way to the target, to either side, short of any obstacle.</summary>
    public Node PickSpot(float bearing, float distance) =>
        Check(() =>
        {
            if (Target.Value == null)
                return false;
            var way = Maths.Direction(
                (Target.Value.Position - Self.Position).Angle() + (Rng.Rules.Value < 0.5f ? bearing : -bearing)
            );
            var hit = Physics.Ray(
                Self.Position,
                way,
                distance + Body.Look.Radius,
                Body.Agent.Flying ? Masks.Bodies : Masks.Obstacles
            );
            float free = hit ? hit.Distance - Body.Look.Radius : distance;
            Spot.Value = Self.Position + way * free;
            return free > 2 * Arrived;
        });

    /// <summary>Backs off from a target that is too near, if there is room.</summary>
    public Node KeepAway(float near) =>
        Succeed(Within(near), PickSpot(bearing: 150, distance: 14), WalkToSpot(limit: 1.1f));

    /// <summary>Runs for a far wall.</summary>
    public Node RunFar(float limit)
    {
        const float ShortOfWall = 6;
        var ways = Body.Compass(8, ShortOfWall)
            .ConvertAll(way =>
                way with
                {
                    destination = way.destination.AddChild("Stop", new Vector2(-ShortOfWall, 0)),
                }
            );
        var pick = new BDT_PickFarDestination
        {
            directionTable = ways,
            finalDestination = Spot,
            laserRange = SightRange,
            myLayerMask = Masks.Obstacles,
            tagToDetect = Tags.Wall,
        };
        return Sequence(pick, WalkToSpot(limit));
    }

    public Node DashToSpot(float limit = 0.5f) =>
        Sequence(Effect(EnemyPools.Dust, Body.Marker), Dash(Spot, BackDashSpeed, Arrived, limit));

    private Node FloatTo(Node pick) =>
        Succeed(
            SpotClearOfPlayer(
                Sequence(pick, new BDT_CheckNavMesh { character = Self, targetPosition = Spot }),
                PersonalSpace
            ),
            WalkToSpot(limit: 1.2f)
        );
}
