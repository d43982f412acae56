using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// How the bosses that fly or jump cross their arenas.
public sealed partial class Brain
{
    /// <summary>Goes straight to the spot in a fixed time, however far it is.</summary>
    public Node LeapToSpot(float seconds)
    {
        Shared<float> pace = 0;
        return Sequence(
            Do(() => pace.Value = Vector2.Distance(Self.Position, Spot.Value) / seconds),
            Parallel(Dash(Spot, pace, Arrived, seconds), Delay(seconds))
        );
    }

    /// <summary>Picks another of the room's patrol points as the spot.</summary>
    public Node PickPatrolPoint(Shared<Entity?> point) =>
        Sequence(new BDT_getpatrolDestination { destination = point }, ReadPosition(point, Spot));

    /// <summary>Picks the spot on the way to the target that is a distance short of it, or stays if it is that near.</summary>
    public Node PickSpotNearTarget(float distance) =>
        Do(() =>
        {
            var way = (Target.Value?.Position ?? Self.Position) - Self.Position;
            Spot.Value = Self.Position + way.ClampLength(MathF.Max(0, way.Length() - distance));
        });

    /// <summary>Picks the middle of the room as the spot.</summary>
    public Node PickMiddle() => Do(() => Spot.Value = Body.Spawn.Room!.Position);
}
